import { createCards, type SetupIntent } from '@sandbox/billing/cards';
import { createGiftCardPromotions, createGiftCards } from '@sandbox/billing/giftCards';
import type { Charge, SandboxInvoice } from '@sandbox/billing/invoices';
import { createPromoCodes, SAMPLE_EMPLOYEE_CODE } from '@sandbox/billing/promoCodes';
import type { ReaderPayment } from '@sandbox/billing/readerPayments';
import { createWalletTransactions } from '@sandbox/billing/walletTransactions';
import { createCashDevices } from '@sandbox/cash/cashDevices';
import { SANDBOX_USER_POOL } from '@sandbox/cognito/createCognito';
import { createGames } from '@sandbox/games/games';
import { createHub } from '@sandbox/hub/createHub';
import { createLaneGates } from '@sandbox/lane/gates';
import type { SandboxTunnelSession } from '@sandbox/lane/tunnelSessions';
import type { SandboxCheckout, SandboxRemoteWash } from '@sandbox/washes/checkouts';
import { createStoredWashes } from '@sandbox/washes/walletWashes';
import type { SandboxActivity } from '@sandbox/washes/washCodes';
import { EAcknowledgementSignature, EAcknowledgmentKey, EIntegrationKeys, EPicklistId } from '@/common';
import { createCustomers } from './accounts';
import { createAnimations, createBranding, createThemes } from './branding';
import { createDeals } from './deals';
import { inDays } from './inDays';
import { createLoyalty } from './loyalty';
import { createMerchandise, PRODUCT_CATEGORIES } from './merchandise';
import { createMessages } from './messages';
import { createPeople, SAMPLE_BLOCKED_PHONE } from './people';
import type { SandboxPopup } from './popups';
import { createPosCustomers } from './posCustomers';
import { createPlanPromotions, createPrepaidPlans, createPrepaidPurchases, createWashBooks } from './prepaidPromotions';
import { createProducts } from './products';
import { createReports } from './reports';
import { createRetentionOffers } from './retentionOffers';
import { createRewardsCards } from './rewardsClub';
import { createBays, createEdgeDevices, createGates } from './siteDevices';
import { createHours, createSites } from './sites';
import { createVehicleColors, createVehicleModels } from './vehicleModels';
import { createAddOns, createWashTypes } from './washTypes';

export const SAMPLE_VIN = '1WASH234X5CA12345';

export type SandboxData = ReturnType<typeof createData>;

/** Everything that one sandbox knows. Calls and tests change it in place. */
export function createData() {
  const people = createPeople();
  const products = createProducts();
  const sites = createSites();
  const washTypes = createWashTypes(sites);
  const planPromotions = createPlanPromotions();
  const edgeDevices = createEdgeDevices();
  const activities: SandboxActivity[] = [];
  const vehicleModels = createVehicleModels();
  const customers = createCustomers(people, id => {
    const price = products.flatMap(({ prices }) => prices).find(({ id: priceId }) => priceId === id);
    if (!price) throw new Error(`No sample price ${id}.`);
    return price;
  });

  return {
    people,
    ...customers,
    products,
    sites,
    washTypes,
    addOns: createAddOns(),
    /** How many washes every plan includes. */
    planLimits: { daily: 1, monthly: 30, bonus: 1 },
    /** Whether the first wash on a device is a gift. */
    offersTrial: false,
    checkouts: [] as SandboxCheckout[],
    remoteWashes: [] as SandboxRemoteWash[],
    storedWashes: createStoredWashes(),
    washBooks: createWashBooks(),
    planPromotions,
    prepaidPurchases: createPrepaidPurchases(),
    prepaidPlans: createPrepaidPlans(),
    /** The washes that customers got a code for, the latest last. */
    activities,
    /** The memberships that were begun, the latest last. */
    signUps: [] as {
      priceId: number;
      locationId?: string | null;
      date: Date;
      /** The staff member who has won it. */
      attendantId?: string;
    }[],
    /** How long it takes until a car has driven in with its code. In tests it waits for `lane.takeCodes`. */
    driveInMs: Number.POSITIVE_INFINITY,
    /** By the id of the bucket from which a site takes its codes. */
    codesLeft: { 1: 1000, 2: 1000 } as Record<number, number>,
    /** The phones of guests, by their activity. */
    guestPhones: {} as Record<string, string>,
    /** Phone numbers of customers without an account, by the contact that holds them. */
    contactPhones: { 901: '6085550177' } as Record<string, string>,
    /** What customers text back, by their ten digits. */
    textReplies: {} as Record<string, string>,
    /** The invoices of the products that were sold. */
    merchandiseSales: [] as string[],
    merchandise: createMerchandise(sites.map(({ external_id__c }) => external_id__c)),
    ...createCashDevices(sites),
    cashWithdrawals: [] as object[],
    /** What staff have sent to the machines of their site. */
    machineCommands: [] as string[],
    gates: createGates(),
    laneGates: createLaneGates(sites),
    /** The visits of cars to the sites, the latest last. */
    tunnelSessions: [] as SandboxTunnelSession[],
    /** Tells apps what happens at their site. */
    hub: createHub(),
    edgeDevices,
    bays: createBays(),
    vehicleModels,
    vehicleColors: createVehicleColors(vehicleModels),
    /** The vehicles that are known by their VIN: a red Subaru Outback. */
    colorsByVin: { [SAMPLE_VIN]: 9084 } as Record<string, number>,
    /** What is read from every photo. */
    platesOnPhotos: ['ABC123'],
    posCustomers: createPosCustomers(),
    /** The vehicles that the sites' earlier systems know, with the tags that have reached them. */
    integrationVehicles: [] as {
      id: number;
      vehicleId: number;
      integration_id: number;
      rfid: string | null;
      error: string | null;
    }[],
    /** The accounts that the sites' earlier systems know. */
    integrationAccounts: [] as { id: number; account_id: string; integration_id: number; error: string | null }[],

    metadata: {
      flags: [] as string[],
      build: { minimum: '1.0.0' },
      auth: SANDBOX_USER_POOL,
    },
    ...createBranding(),
    themes: createThemes(),
    animations: createAnimations(),
    integrations: [
      { id: 1, key: EIntegrationKeys.ZUD, strategy: null, active: true },
      { id: 2, key: EIntegrationKeys.Zendesk, strategy: null, active: true },
      { id: 3, key: EIntegrationKeys.AAA, strategy: null, active: true },
      { id: 4, key: EIntegrationKeys.DRB, strategy: null, active: true },
    ],

    acknowledgments: [
      {
        key: EAcknowledgmentKey.TermsAndConditions as string,
        name: 'Terms of Service',
        english__c:
          '<p>Washing is at your own pace. Please fold in your mirrors and leave the driving to the belt.</p>',
        spanish__c: '<p>Lave a su ritmo. Pliegue los espejos y deje que la cinta conduzca.</p>',
        signature_only: false,
        signature_type: EAcknowledgementSignature.Button,
        always_require_acceptance: false,
        lastmodifieddate: '2026-01-01T00:00:00.000Z',
        // The sample people have accepted; whoever signs up is asked.
        acceptances: customers.users.map(({ external_id__c }) => ({
          userId: external_id__c,
          createddate: new Date().toISOString(),
        })),
      },
      {
        key: EAcknowledgmentKey.SelfSignUp,
        name: 'Membership Terms',
        english__c:
          '<p>Your membership renews by itself and is charged to your card each time, until you cancel it.</p>',
        spanish__c: '',
        signature_only: false,
        signature_type: EAcknowledgementSignature.Written,
        always_require_acceptance: false,
        lastmodifieddate: '2026-01-01T00:00:00.000Z',
        // Members have signed when they joined.
        acceptances: ['user-member', 'user-family'].map(userId => ({ userId, createddate: new Date().toISOString() })),
      },
      {
        key: EAcknowledgmentKey.AttendantModeSignUp,
        name: 'Membership Terms',
        english__c:
          '<p>Your membership renews by itself and is charged to your card each time, until you cancel it.</p>',
        spanish__c: '<p>Su membresía se renueva sola y se cobra a su tarjeta cada vez, hasta que la cancele.</p>',
        signature_only: false,
        signature_type: EAcknowledgementSignature.Written,
        always_require_acceptance: false,
        lastmodifieddate: '2026-01-01T00:00:00.000Z',
        acceptances: ['user-member', 'user-family'].map(userId => ({ userId, createddate: new Date().toISOString() })),
      },
      {
        key: EAcknowledgmentKey.LinkedAccounts,
        name: 'Linked Account Terms',
        english__c: '<p>Whoever shares your garage can wash with it. You answer for them, and you pay.</p>',
        spanish__c: '<p>Quien comparte su garaje puede lavar con él. Usted responde por ellos, y usted paga.</p>',
        signature_only: false,
        signature_type: EAcknowledgementSignature.Button,
        always_require_acceptance: false,
        lastmodifieddate: '2026-01-01T00:00:00.000Z',
        acceptances: [],
      },
    ],
    /** The plans and prices that a deal moves members to, by its id. Other deals lead to any plan. */
    upgradeDeals: {} as Record<string, { eligibleProductIds?: number[]; eligiblePriceIds?: number[] }>,
    retentionOffers: createRetentionOffers(),
    retentionAnswers: [] as { retentionOfferId: number; subscriptionId: string; accepted: boolean }[],
    /** None, so that nobody is interrupted. `createSamplePopups` has some. */
    popups: [] as SandboxPopup[],
    surveyResponses: [] as { userId: string; [field: string]: unknown }[],
    deals: createDeals(),
    games: createGames(),
    loyalty: createLoyalty(),
    /** By user, who owes what is below zero. */
    walletCents: { 'user-family': 1250 } as Record<string, number>,
    walletTransactions: createWalletTransactions(),
    billing: { taxPercent: 5.5, surchargePercent: 0 },
    rewardsCards: createRewardsCards(),
    invoices: [] as SandboxInvoice[],
    charges: [] as Charge[],
    readerPayments: [] as ReaderPayment[],
    cards: createCards(),
    setupIntents: [] as SetupIntent[],
    promoCodes: createPromoCodes(),
    giftCards: createGiftCards(),
    employees: [
      { userId: 'user-attendant', active: true, promoCode: SAMPLE_EMPLOYEE_CODE },
      { userId: 'user-lead', active: true, promoCode: null },
    ] as { userId: string; active: boolean; promoCode: string | null }[],
    /** The members of the motor club, by number: whether they have paid their dues. */
    motorClubNumbers: { '4290010012345678': true, '4290010087654321': false } as Record<string, boolean>,
    motorClubMemberships: [] as {
      userId: string;
      aaaMembershipNumber: string;
      /** The plan that has its discount. */
      stripe_subscription_id: string | null;
    }[],
    /** Friends whom customers have brought, and the dollars that it earned them. */
    referrals: [
      { id: 1, referrerId: 'user-member', referee: { name: 'Rhea Ferris' }, createddate: inDays(-150), discount__c: 5 },
      { id: 2, referrerId: 'user-member', referee: { name: 'Ned Friend' }, createddate: inDays(-10), discount__c: 5 },
    ] as {
      id: number;
      referrerId: string;
      referee: { name: string };
      createddate: string;
      discount__c: number | null;
    }[],
    messages: createMessages(),

    /** The tables that named queries read, each row with all its columns. */
    tables: {
      termsAndHelpLink: [
        link('PRIVACY_STATEMENT', 'Privacy Statement', 'shield-account-outline', 1),
        link('TERMS_OF_SERVICE', 'Terms of Service', 'file-document-outline', 2),
        link('FAQ', 'Questions & Answers', 'help-circle-outline', 3),
        link('SMS_TERMS_OF_SERVICE', 'SMS Terms of Service', 'message-text-outline', 4),
        link('LOYALTY_TERMS_OF_SERVICE', 'Terms of the Rewards Programme', 'trophy-award', 5),
      ],
      washTypeCategory: [
        { external_id__c: 'category-1', name: 'Tunnel' },
        { external_id__c: 'category-2', name: 'Other' },
      ],
      /** The plans that whoever wants a wash is offered instead. */
      washTypePlanUpsellMappings: [1, 2, 3].map(id => ({
        wash_type_id: `wash-${id}`,
        product_id: id,
        washType: { is_active: true },
      })),
      migratedVehicle: [],
      /** What staff ask of whoever is new at the lane. */
      customerSignUpConfig: [
        {
          ...askFor('new_member_', { name: 'optional', phone: 'required', email: 'required' }),
          ...askFor('new_contact_', { name: 'hidden', phone: 'required', email: 'optional' }),
        },
      ],
      blockedPhoneNumbers: [{ phone_number: SAMPLE_BLOCKED_PHONE, active: true }],
      /** Who has told one of the tenant's text services to stop. */
      twilioOptOutNumber: [],
      picklistValue: [
        ...list(EPicklistId.NeedAssistanceOptions, 'Need Assistance Options', {
          membership: 'My membership',
          payment: 'A payment',
          wash: 'A wash',
          damage: 'Damage to my vehicle',
          other: 'Something else',
        }),
        ...list(EPicklistId.CancelationReasons, 'Cancellation Reasons', {
          price: 'It costs too much',
          vacation: 'I am away for a while',
          rarely: 'I wash too rarely',
          moved: 'I have moved',
        }),
        ...PRODUCT_CATEGORIES,
        ...list(EPicklistId.CashWithdrawalReasons, 'Cash Withdrawal Reasons', {
          bank: 'Brought to the bank',
          change: 'Change for the counter',
          OTHER: 'Another reason',
        }),
        ...list(EPicklistId.ReissuedCodeReasons, 'Reissued Code Reasons', {
          dirty: 'The car is still dirty',
          stopped: 'The tunnel stopped',
        }),
        ...list(EPicklistId.BailOutReasons, 'Bail Out Reasons', {
          mind: 'The customer changed their mind',
          unfit: 'The car does not fit',
        }),
        ...list(EPicklistId.InteriorServiceRemovalReasons, 'Interior Service Removal Reasons', {
          left: 'The customer has left',
          mistake: 'It was added by mistake',
        }),
      ],
      washTypes,
      prepaidPromotionDetail: planPromotions,
      codeBucketWashType: [
        // No code opens the simplest wash with both ways to have the wheels done.
        { code_bucket_id: 1, wash_type_external_id: 'wash-1', add_on_ids: [31, 32], inactive_code_combo: true },
      ],
      edgeDevice: edgeDevices,
      kioskAutomation: sites.map(createHours),
      employeeConfiguration: [{ active: true }],
      giftCardPromotion: createGiftCardPromotions(),
      loyaltyConfiguration: [
        {
          is_active: true,
          points_name_singular: 'Drop',
          points_name_plural: 'Drops',
          expiration_term: 365,
          points_font_color: '#ffd27a',
          auto_capitalize_points_name: true,
        },
      ],
      /** The interior work that was begun on a car, by the activity that was bought. */
      interiorServiceActivity: [],
    } as Record<string, Record<string, unknown>[]>,

    /** What staff may look into. */
    staffReports: createReports(),

    /** What the app only reports. */
    reports: {
      errors: [] as unknown[],
      updates: [] as unknown[],
      logins: [] as unknown[],
      pushTokens: [] as unknown[],
      comments: [] as unknown[],
      tickets: [] as unknown[],
      texts: [] as unknown[],
      giftCardEmails: [] as { to: string; code: string }[],
    },
  };
}

function link(key: string, name: string, icon__c: string, ordinal__c: number) {
  return { key, name, icon__c, ordinal__c, url__c: `https://dunbrisk.test/${key.toLowerCase()}` };
}

/** The values of a picklist by their keys. */
function list(picklist_id: EPicklistId, name: string, values: Record<string, string>) {
  return Object.entries(values).map(([key, value], index) => ({
    id: 100 * picklist_id + index,
    picklist_id,
    picklist: { id: picklist_id, name },
    key,
    value,
    active: true,
    ordinal: index + 1,
  }));
}

function askFor(prefix: string, fields: Record<string, 'required' | 'optional' | 'hidden'>) {
  return Object.fromEntries(
    Object.entries(fields).flatMap(([field, need]) => [
      [`${prefix}${field}_is_displayed`, need !== 'hidden'],
      [`${prefix}${field}_is_required`, need === 'required'],
    ]),
  );
}
