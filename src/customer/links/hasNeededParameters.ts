import type { DealsParamList } from '@/customer/routes/DealsParamList';
import type { GiftCardsParamList } from '@/customer/routes/GiftCardsParamList';
import type { LocationsParamList } from '@/customer/routes/LocationsParamList';
import type { LoyaltyRewardsParamList } from '@/customer/routes/LoyaltyRewardsParamList';
import type { MessagesParamList } from '@/customer/routes/MessagesParamList';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import type { PrepaidPromotionsParamList } from '@/customer/routes/PrepaidPromotionsParamList';
import type { UsageHistoryParamList } from '@/customer/routes/UsageHistoryParamList';
import type { WashTabParamList } from '@/customer/routes/WashTabParamList';
import type { AccountSharingParamList } from '@/features/account-sharing/AccountSharingParamList';

/**
 * Whether a screen is given all that it can't be drawn without. `place` is the route that holds it. What needs a record
 * opens only from within the app: links carry none.
 */
export function hasNeededParameters(place: string, screen: string, given: object) {
  // A link may name what every record has, as "constructor". No screen is called so.
  if (screen in {}) return false;
  const screens: Partial<Record<string, readonly string[]>> = NEEDED[STACKS.get(place) ?? place] ?? {};
  return (screens[screen] ?? []).every(name => name in given);
}

/** By the routes that hold the screens. */
interface Routes {
  Wash: WashTabParamList;
  DealsRoot: DealsParamList;
  GiftCards: GiftCardsParamList;
  LinkedAccountRoot: AccountSharingParamList;
  LocationsRoot: LocationsParamList;
  LoyaltyRewardsRoot: LoyaltyRewardsParamList;
  MessagesRoot: MessagesParamList;
  MigrateExistingPlanRoot: MigrationParamList;
  PrepaidWashesRoot: PrepaidPromotionsParamList;
  UsageHistoryRoot: UsageHistoryParamList;
}

/** The screens with parameters that aren't optional, and the names of those. */
type Needs<Screens> = {
  [Screen in keyof Screens as [NeededBy<Screens[Screen]>] extends [never] ? never : Screen]: NeededBy<
    Screens[Screen]
  >[];
};

type NeededBy<Params> = undefined extends Params
  ? never
  : { [Name in keyof Params]-?: object extends Pick<Params, Name> ? never : Name }[keyof Params];

const TABLE: { [Place in keyof Routes]: Needs<Routes[Place]> } = {
  Wash: { SelectService: ['location'] },
  DealsRoot: { Details: ['dealId'] },
  GiftCards: { Details: ['giftCardId'] },
  LinkedAccountRoot: { TermsAndConditions: ['key'], LinkedAccountPayment: ['linkedAccountsToAdd'] },
  LocationsRoot: { LocationDetails: ['locationId'] },
  LoyaltyRewardsRoot: { Redeem: ['id'] },
  MessagesRoot: { MessageDetail: ['messageContentId'] },
  MigrateExistingPlanRoot: {
    MembershipFound: ['posPlanId'],
    AddVehicles: ['posPlanId'],
    ConfirmPayment: ['posPlanId'],
  },
  PrepaidWashesRoot: {
    PromotionDetail: ['promotionId'],
    PurchaseWizardStart: ['promotionId', 'promotionType'],
    RedeemPlan: ['prepaidPlanId', 'priceId', 'duration'],
    HistoryDetails: ['prepaidPurchaseDetailId'],
  },
  UsageHistoryRoot: { ReadonlyCode: ['code'] },
};

const NEEDED: Partial<Record<string, object>> = {
  ...TABLE,
  // Over the tabs. Stacks are told which of their screens to open where the first one has needs.
  Root: { Survey: ['survey'], DealsRoot: ['screen'], LinkedAccountRoot: ['screen'], UsageHistoryRoot: ['screen'] },
};

/** Stacks that stand in a tab or in the menu too. */
const STACKS = new Map([
  ['GiftCardsBottom', 'GiftCards'],
  ['Gift Cards', 'GiftCards'],
  ['LoyaltyRewardsBottom', 'LoyaltyRewardsRoot'],
  ['PrepaidWashesBottom', 'PrepaidWashesRoot'],
  ['Prepaid Washes', 'PrepaidWashesRoot'],
  ['MigrateExistingPlan', 'MigrateExistingPlanRoot'],
]);
