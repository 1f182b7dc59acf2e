import { accountChanges } from './accountChanges';
import { accounts } from './accounts';
import { accountUsers } from './accountUsers';
import { acknowledgments } from './acknowledgments';
import { bays } from './bays';
import { branding } from './branding';
import { cardReaders } from './cardReaders';
import { deals } from './deals';
import { developerResets } from './developerResets';
import { devices } from './devices';
import { employees } from './employees';
import { games } from './games';
import { giftCardHistory } from './giftCardHistory';
import { giftCardSales } from './giftCardSales';
import { giftCards } from './giftCards';
import { guestTexts } from './guestTexts';
import { invoiceAdjustments } from './invoiceAdjustments';
import { invoices } from './invoices';
import { legacyMigration } from './legacyMigration';
import { loyalty } from './loyalty';
import { memberships } from './memberships';
import { messages } from './messages';
import { metadata } from './metadata';
import { motorClub } from './motorClub';
import { namedQueries } from './namedQueries';
import { paymentMethods } from './paymentMethods';
import { payments } from './payments';
import { phoneChecks } from './phoneChecks';
import { phoneVerification } from './phoneVerification';
import { picklists } from './picklists';
import { pinLogin } from './pinLogin';
import { planClaims } from './planClaims';
import { popups } from './popups';
import { posPlans } from './posPlans';
import { prepaidPromotions } from './prepaidPromotions';
import { prepaidRedemptions } from './prepaidRedemptions';
import { prepaidSubscriptions } from './prepaidSubscriptions';
import { products } from './products';
import { promoCodes } from './promoCodes';
import type { Resource } from './Resource';
import { referrals } from './referrals';
import { retentionOffers } from './retentionOffers';
import { rewardsClub } from './rewardsClub';
import { samplePlaces } from './samplePlaces';
import { signInLookUps } from './signInLookUps';
import { signInMigration } from './signInMigration';
import { sites } from './sites';
import { subscriptionInvoices } from './subscriptionInvoices';
import { supportTickets } from './supportTickets';
import { surveys } from './surveys';
import { termsAndHelpLinks } from './termsAndHelpLinks';
import { upgradeDeals } from './upgradeDeals';
import { usageHistory } from './usageHistory';
import { users } from './users';
import { vehicleData } from './vehicleData';
import { vehicleRecognition } from './vehicleRecognition';
import { vehicles } from './vehicles';
import { wallet } from './wallet';
import { washActivities } from './washActivities';
import { washData } from './washData';
import { washDevices } from './washDevices';
import { washWallet } from './washWallet';
import { washWizard } from './washWizard';

/** All that the platform answers. */
export const resources: Resource[] = [
  accountChanges,
  accountUsers,
  accounts,
  acknowledgments,
  bays,
  branding,
  cardReaders,
  deals,
  developerResets,
  devices,
  games,
  giftCardHistory,
  giftCardSales,
  giftCards,
  guestTexts,
  invoiceAdjustments,
  employees,
  invoices,
  legacyMigration,
  loyalty,
  memberships,
  messages,
  metadata,
  motorClub,
  namedQueries,
  paymentMethods,
  payments,
  phoneChecks,
  phoneVerification,
  picklists,
  pinLogin,
  planClaims,
  popups,
  posPlans,
  prepaidPromotions,
  prepaidRedemptions,
  prepaidSubscriptions,
  products,
  promoCodes,
  referrals,
  retentionOffers,
  rewardsClub,
  samplePlaces,
  signInLookUps,
  signInMigration,
  sites,
  subscriptionInvoices,
  supportTickets,
  surveys,
  termsAndHelpLinks,
  upgradeDeals,
  usageHistory,
  users,
  vehicleRecognition,
  vehicleData,
  vehicles,
  wallet,
  washActivities,
  washData,
  washDevices,
  washWallet,
  washWizard,
];
