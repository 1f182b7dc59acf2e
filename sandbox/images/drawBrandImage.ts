import { EBrandingImage } from '@/common';
import { drawCar } from './drawCar';
import { drawScene } from './drawScene';

/** The images that the sample tenant has, by their key. */
export const BRAND_IMAGES: Partial<Record<EBrandingImage, () => string>> = {
  [EBrandingImage.BrandLogo]: () => drawLogo('#0a6e9e'),
  [EBrandingImage.WalletLogo]: () => drawLogo('#fff'),
  [EBrandingImage.LoyaltyCardBrandLogo]: () => drawLogo('#fff'),
  [EBrandingImage.HomeScreenImage]: () => drawLogo('#fff'),
  [EBrandingImage.LoyaltyCardLoyaltyBanner]: () => drawWaves('#17435f', '#0a6e9e'),
  [EBrandingImage.LoyaltyHowItWorksBanner]: () => drawScene(1),
  [EBrandingImage.Generic]: () => drawScene(2),
  [EBrandingImage.EmailSearchScreenImage]: () => drawScene(1),
  [EBrandingImage.BecomeAMember]: () => drawScene(2),
  [EBrandingImage.PrepaidWashScreen]: () => drawScene(3),
  [EBrandingImage.AvailableServices]: () => drawScene(0),
  [EBrandingImage.DefaultCarSide]: () => drawCar('sedan', 'gray', 'side'),
  [EBrandingImage.DefaultCarThreeQuarter]: () => drawCar('sedan', 'gray', 'three-quarter'),
  [EBrandingImage.AttachmentsAcknowledgement]: () => drawCar('suv', 'gray', 'side'),
  [EBrandingImage.GarageEmpty]: () => drawCar('hatchback', 'white', 'side'),
  [EBrandingImage.WashClean]: () => drawBadge(DROP),
  [EBrandingImage.Avatar]: () => drawBadge(PERSON),
  [EBrandingImage.LinkedPrimAcct]: () => drawBadge(PERSON),
  [EBrandingImage.LinkedSubAcct]: () => drawBadge(PERSON),
  [EBrandingImage.LinkedAccountsScreen]: () => drawBadge(PERSON),
  [EBrandingImage.VerifyEmail]: () => drawBadge(LETTER),
  [EBrandingImage.HelpTicketSuccess]: () => drawBadge(CHECK),
  [EBrandingImage.MembershipPurchaseComplete]: () => drawBadge(CHECK),
  [EBrandingImage.LegacyMemberMigrationComplete]: () => drawBadge(CHECK),
  [EBrandingImage.Trophy]: () => drawBadge(STAR),
  [EBrandingImage.ReferralBonus]: () => drawBadge(STAR),
  [EBrandingImage.LoyaltyCardPointsIcon]: () => drawBadge(STAR),
  [EBrandingImage.KrsTrophy]: () => drawBadge(STAR),
  [EBrandingImage.KrsSignIn]: () => drawBadge(CARD),
  [EBrandingImage.KrsHeader]: () => drawBadge(STAR, '#f99500'),
  [EBrandingImage.KRSGenericClubImage]: () => drawBadge(STAR, '#c2410c'),
  [EBrandingImage.GiftCards]: () => drawBadge(CARD),
  [EBrandingImage.GiftCardsNoHistory]: () => drawBadge(CARD),
  [EBrandingImage.GiftCardHowItWorks]: () => drawBadge(CARD),
  [EBrandingImage.GiftCardHistoryGeneric]: () => drawPlan(3),
  [EBrandingImage.AddEditCreditCardFormImage]: () => drawBadge(CARD),
  [EBrandingImage.Error]: () => drawBadge(WARNING, '#c14445'),
  [EBrandingImage.CancelMembership]: () => drawBadge(WARNING, '#f99500'),
  [EBrandingImage.PauseMembership]: () => drawBadge(PAUSE, '#f99500'),
  [EBrandingImage.SalesDisabled]: () => drawBadge(PAUSE, '#8a8aa8'),
  [EBrandingImage.LocationMapMarker]: () => drawBadge(PIN),
  [EBrandingImage.RemoteWashNotAtLocation]: () => drawBadge(PIN),
  [EBrandingImage.RemoteWashPickCloserLocation]: () => drawBadge(PIN),
  [EBrandingImage.RemoteWashLocationClosed]: () => drawBadge(PAUSE, '#8a8aa8'),
  [EBrandingImage.RemoteWashTypeNotAvailable]: () => drawBadge(DROP, '#8a8aa8'),
  [EBrandingImage.MigrateSearchAccountNotFound]: () => drawBadge(SEARCH),
  [EBrandingImage.AttendantModeNoMemberResults]: () => drawBadge(SEARCH),
  [EBrandingImage.DealScreenNoDealsAvailable]: () => drawBadge(STAR, '#8a8aa8'),
};

/** The picture of a plan, the dearer the fuller. */
export function drawPlan(ordinal: number) {
  const drops = Array.from(
    { length: ordinal },
    (_, index) =>
      `<path transform="translate(${300 + (index - (ordinal - 1) / 2) * 100} 90)" d="${DROP}" fill="#fff"/>`,
  );
  return drawBanner(['#5cc0e6', '#1b9fd1', '#0a6e9e', '#17435f'][ordinal - 1] ?? '#0a6e9e', drops.join(''));
}

/** A wash as it stands in the menu, whose prices the app adds. */
export function drawWash(name: string) {
  return drawBanner(
    '#0a6e9e',
    `<text x="32" y="132" font-family="Roboto, sans-serif" font-size="40" font-weight="bold" fill="#fff">${name}</text>`,
  );
}

/** A bottle with the first letter of what it holds. */
export function drawProduct(name: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="0 0 240 240">
  <path d="M0 0h240v240H0z" fill="#e4eef4"/><path d="M98 30h44v36h-44z" fill="#f26b3a"/>
  <rect x="68" y="66" width="104" height="150" rx="22" fill="#0a6e9e"/>
  <text x="120" y="166" text-anchor="middle" font-family="Roboto, sans-serif" font-size="72" font-weight="bold" fill="#fff">${name[0]}</text>
</svg>`;
}

function drawBanner(color: string, content: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="360" viewBox="0 0 600 180">
  <path d="M0 0h600v180H0z" fill="${color}"/><path d="M0 150Q150 120 300 150T600 150V180H0z" fill="#fff" opacity=".25"/>
  ${content}
</svg>`;
}

/** A dark ground for white texts. */
function drawWaves(color: string, wave: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="960" height="500" viewBox="0 0 480 250">
  <path d="M0 0h480v250H0z" fill="${color}"/>
  <path d="M0 170Q120 120 240 165T480 150V250H0z" fill="${wave}" opacity=".45"/>
  <path d="M0 205Q120 165 240 200T480 190V250H0z" fill="${wave}" opacity=".45"/>
</svg>`;
}

function drawLogo(color: string) {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="840" height="240" viewBox="0 0 420 120">
  <path transform="translate(56 60) scale(1.15)" d="${DROP}" fill="#2cb1e0"/>
  <path transform="translate(56 68) scale(.5)" d="${DROP}" fill="#fff"/>
  <text x="108" y="82" font-family="Arial, Helvetica, sans-serif" font-size="68" font-weight="700"
    letter-spacing="-2" fill="${color}">Dunbrisk</text>
</svg>`;
}

function drawBadge(sign: string, color = '#0a6e9e') {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="480" viewBox="-60 -60 120 120">
  <circle r="58" fill="${color}" opacity=".14"/><circle r="44" fill="${color}"/>
  <path transform="scale(.62)" d="${sign}" fill="#fff" fill-rule="evenodd"/>
</svg>`;
}

// Signs around the point 0,0, some 80 units high.
const DROP = 'M0-42C22-14 30 0 30 14A30 30 0 0 1-30 14C-30 0-22-14 0-42z';
const PERSON = 'M0-40a19 19 0 1 1 0 38a19 19 0 1 1 0-38zM-36 38Q-36 6 0 6T36 38z';
const LETTER = 'M-42-28H42L0 6zM-42-18L0 16L42-18V30H-42z';
const CHECK = 'M-40 2L-28-10L-10 8L28-30L40-18L-10 32z';
const STAR = 'M0-42L12-14L42-12L19 8L27 38L0 21L-27 38L-19 8L-42-12L-12-14z';
const CARD = 'M-44-28H44V-14H-44zM-44-2H44V28H-44zM-34 10V18H-10V10z';
const WARNING = 'M-7-40H7L5 14H-5zM0 22a8 8 0 1 1 0 16a8 8 0 1 1 0-16z';
const PAUSE = 'M-26-34H-8V34H-26zM8-34H26V34H8z';
const PIN = 'M0 42C-20 14-30 2-30-12A30 30 0 0 1 30-12C30 2 20 14 0 42zM0-24a12 12 0 1 0 0 24a12 12 0 1 0 0-24z';
const SEARCH =
  'M-8-38a28 28 0 1 0 0 56a28 28 0 1 0 0-56zM-8-26a16 16 0 1 1 0 32a16 16 0 1 1 0-32zM14 10L40 36L32 44L6 18z';
