import { liveUpdates } from '@sandbox/hub/liveUpdates';
import { gates } from '@sandbox/lane/gates';
import { memberServices } from '@sandbox/lane/memberServices';
import { sessionCorrections } from '@sandbox/lane/sessionCorrections';
import { sessionManagement } from '@sandbox/lane/sessionManagement';
import { sessionOffers } from '@sandbox/lane/sessionOffers';
import { sessionReads } from '@sandbox/lane/sessionReads';
import { accountChanges } from './accounts/accountChanges';
import { accounts } from './accounts/accounts';
import { accountUsers } from './accounts/accountUsers';
import { acknowledgments } from './accounts/acknowledgments';
import { newCustomers } from './accounts/newCustomers';
import { userLookup } from './accounts/userLookup';
import { users } from './accounts/users';
import { cashDrawers } from './cash/cashDrawers';
import { cashEvents } from './cash/cashEvents';
import { kioskBills } from './cash/kioskBills';
import { merchandise } from './counter/merchandise';
import { legacyMigration } from './earlier-plans/legacyMigration';
import { planClaims } from './earlier-plans/planClaims';
import { posPlans } from './earlier-plans/posPlans';
import { giftCardHistory } from './gift-cards/giftCardHistory';
import { giftCardSales } from './gift-cards/giftCardSales';
import { giftCards } from './gift-cards/giftCards';
import { cardReaders } from './payments/cardReaders';
import { invoiceAdjustments } from './payments/invoiceAdjustments';
import { invoices } from './payments/invoices';
import { paymentMethods } from './payments/paymentMethods';
import { payments } from './payments/payments';
import { promoCodes } from './payments/promoCodes';
import { refunds } from './payments/refunds';
import { wallet } from './payments/wallet';
import { memberships } from './plans/memberships';
import { motorClub } from './plans/motorClub';
import { products } from './plans/products';
import { retentionOffers } from './plans/retentionOffers';
import { subscriptionInvoices } from './plans/subscriptionInvoices';
import { upgradeDeals } from './plans/upgradeDeals';
import { prepaidPromotions } from './prepaid/prepaidPromotions';
import { prepaidRedemptions } from './prepaid/prepaidRedemptions';
import { prepaidSubscriptions } from './prepaid/prepaidSubscriptions';
import { namedQueries } from './queries/namedQueries';
import type { Resource } from './Resource';
import { deals } from './rewards/deals';
import { games } from './rewards/games';
import { loyalty } from './rewards/loyalty';
import { referrals } from './rewards/referrals';
import { rewardsClub } from './rewards/rewardsClub';
import { developerResets } from './sign-in/developerResets';
import { devices } from './sign-in/devices';
import { phoneChecks } from './sign-in/phoneChecks';
import { phoneVerification } from './sign-in/phoneVerification';
import { pinLogin } from './sign-in/pinLogin';
import { signInLookUps } from './sign-in/signInLookUps';
import { signInMigration } from './sign-in/signInMigration';
import { maintenance } from './site/maintenance';
import { reports } from './site/reports';
import { scoreCard } from './site/scoreCard';
import { messages } from './support/messages';
import { supportChat } from './support/supportChat';
import { supportTickets } from './support/supportTickets';
import { surveys } from './support/surveys';
import { branding } from './tenant/branding';
import { employees } from './tenant/employees';
import { metadata } from './tenant/metadata';
import { picklists } from './tenant/picklists';
import { popups } from './tenant/popups';
import { samplePlaces } from './tenant/samplePlaces';
import { sites } from './tenant/sites';
import { termsAndHelpLinks } from './tenant/termsAndHelpLinks';
import { vehicleData } from './vehicles/vehicleData';
import { vehicleRecognition } from './vehicles/vehicleRecognition';
import { vehicles } from './vehicles/vehicles';
import { bays } from './washes/bays';
import { codeScans } from './washes/codeScans';
import { guestTexts } from './washes/guestTexts';
import { usageHistory } from './washes/usageHistory';
import { washActivities } from './washes/washActivities';
import { washData } from './washes/washData';
import { washDevices } from './washes/washDevices';
import { washWallet } from './washes/washWallet';
import { washWizard } from './washes/washWizard';

/** All that the platform answers. */
export const resources: Resource[] = [
  accountChanges,
  accountUsers,
  accounts,
  acknowledgments,
  bays,
  branding,
  cardReaders,
  codeScans,
  cashDrawers,
  cashEvents,
  deals,
  developerResets,
  devices,
  games,
  gates,
  giftCardHistory,
  giftCardSales,
  giftCards,
  guestTexts,
  invoiceAdjustments,
  employees,
  invoices,
  kioskBills,
  legacyMigration,
  liveUpdates,
  loyalty,
  maintenance,
  reports,
  scoreCard,
  memberships,
  merchandise,
  messages,
  metadata,
  motorClub,
  namedQueries,
  newCustomers,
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
  refunds,
  retentionOffers,
  rewardsClub,
  samplePlaces,
  sessionCorrections,
  sessionManagement,
  sessionOffers,
  memberServices,
  sessionReads,
  signInLookUps,
  signInMigration,
  sites,
  subscriptionInvoices,
  supportChat,
  supportTickets,
  surveys,
  termsAndHelpLinks,
  upgradeDeals,
  usageHistory,
  userLookup,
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
