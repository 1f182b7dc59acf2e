import { createSamplePopups } from '@sandbox/data/popups';
import { press } from '@test/press';
import { ThemeForTests } from '@test/renderWithTheme';
import { sandbox } from '@test/sandbox';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, use } from 'react';
import {
  EButtonActionOptions,
  EDealType,
  EExternalUrlType,
  ELottieAnimations,
  EPopupTrigger,
  EPopupType,
} from '@/common';
import { AnimationContextProvider } from '@/core';
import { AccountDataProvider } from '@/customer/accounts/AccountDataProvider';
import { useAccountsContext } from '@/customer/accounts/AccountsContext';
import { AccountsProvider } from '@/customer/accounts/AccountsProvider';
import type { RootNavigation } from '@/customer/links/useInAppLink';
import { AppGuardProvider } from '@/customer/navigation/guards/AppGuardProvider';
import { useUserContext } from '@/customer/user/UserContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import { LocationContextProvider } from '@/features/locations/LocationContext';
import { useLocationContextProvider } from '@/features/locations/useLocationContextProvider';
import type { Popup } from '@/features/popups/Popup';
import { openWebBrowser } from '@/sdk/web-browser';
import { useAppGuardContext } from './AppGuardContext';
import { PopupContext, type PopupContextValue } from './PopupContext';
import { PopupProvider } from './PopupProvider';

jest.mock('@/sdk/web-browser', () => ({ openWebBrowser: jest.fn(async () => {}) }));
jest.mock('@/sdk/location', () => ({
  PermissionStatus: { GRANTED: 'granted' },
  areLocationServicesEnabled: async () => false,
  getLocationPermission: async () => ({ status: 'denied', granted: false, canAskAgain: false }),
}));

const user = userEvent.setup();
const navigate = jest.fn();
const playAnimation = jest.fn();
let popups: PopupContextValue;
let guard: ReturnType<typeof useAppGuardContext>;
let accounts: ReturnType<typeof useAccountsContext>;

async function start({ as = 'member', impersonatingUserId = '', animationsLoading = false } = {}) {
  const app = (loading: boolean) => (
    <ThemeForTests>
      <UserSessionForTests as={as} impersonatingUserId={impersonatingUserId || undefined}>
        <AnimationContextProvider value={{ playAnimation, stopAnimation: () => {}, animationsKeyed: {}, loading }}>
          <SessionData>
            <AppGuardProvider>
              <PopupProvider>
                <Probe />
              </PopupProvider>
            </AppGuardProvider>
          </SessionData>
        </AnimationContextProvider>
      </UserSessionForTests>
    </ThemeForTests>
  );
  const { rerender } = render(app(animationsLoading));
  await waitFor(() => expect(guard).toBeDefined());
  act(() => popups.initialize({ navigate } as unknown as RootNavigation));
  return { finishAnimations: () => rerender(app(false)) };
}

function SessionData({ children }: PropsWithChildren) {
  return (
    <AccountsProvider>
      <Places>
        <AccountDataProvider>{children}</AccountDataProvider>
      </Places>
    </AccountsProvider>
  );
}

function Places({ children }: PropsWithChildren) {
  const { zudUserContext } = useUserContext();
  const { selectedAccountId, selectAccount } = useAccountsContext();
  const garage = useGarageContextProvider({
    currentZudUserContext: zudUserContext,
    requestedAccountId: selectedAccountId,
    selectAccount,
  });
  return (
    <GarageContextProvider value={garage}>
      <LocationContextProvider value={useLocationContextProvider({})}>{children}</LocationContextProvider>
    </GarageContextProvider>
  );
}

function Probe() {
  popups = use(PopupContext);
  guard = useAppGuardContext();
  accounts = useAccountsContext();
  return null;
}

const letIn = () => act(async () => guard.setAllAppEntryGuardsSatisfied(true));

/** Has the server offer a popup after a wash. */
function offer(popup_type__c: EPopupType, more: Partial<Popup> = {}, id = 'offered') {
  sandbox.data.popups.push({
    trigger: EPopupTrigger.CarWashComplete,
    popup: { external_id__c: id, popup_type__c, ...more },
  });
}

async function finishWash(onClose?: () => void) {
  let isShown: boolean | undefined;
  await act(async () => {
    isShown = await popups.trigger(EPopupTrigger.CarWashComplete, onClose);
  });
  return isShown;
}

const getAsked = () =>
  sandbox.requests
    .filter(({ path }) => path.endsWith('get-popup'))
    .map(({ body }) => (body as { trigger: string }).trigger);
const getSeen = () => sandbox.data.popups.filter(({ seen }) => seen).map(({ popup }) => popup.external_id__c);

test('whoever has come in is shown what waits for them, once', async () => {
  sandbox.data.popups.push(...createSamplePopups().filter(({ popup }) => popup.popup_type__c === EPopupType.Url));
  await start();
  await waitFor(() => expect(getAsked()).toEqual([EPopupTrigger.SubscriptionCancelled]));

  await letIn();
  expect(getAsked().slice(1)).toEqual([EPopupTrigger.FriendReferred, EPopupTrigger.Login]);
  await press('Close');
  expect(screen.queryByText('We are hiring!')).toBeNull();
  expect(await act(() => popups.trigger(EPopupTrigger.Login))).toBe(false);
});

test('of two that come at once one is shown, and the other stays for the next time', async () => {
  offer(EPopupType.InAppRedirect, { description__c: 'First' }, 'first');
  await start();
  const answers = await act(() => {
    const first = popups.trigger(EPopupTrigger.CarWashComplete);
    return Promise.all([first, popups.trigger(EPopupTrigger.CarWashComplete)]);
  });
  expect(answers.filter(Boolean)).toHaveLength(1);

  offer(EPopupType.InAppRedirect, { description__c: 'Second' }, 'second');
  expect(await finishWash()).toBe(false);
  expect(getSeen()).toEqual(['first']);
});

test('who closes a popup goes on to where they were going', async () => {
  offer(EPopupType.Deal, { is_unlimited: true });
  await start();
  const goOn = jest.fn();
  expect(await finishWash(goOn)).toBe(true);
  expect(goOn).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(getSeen()).toEqual([]);
});

test.each([
  ['of a kind that this build does not know', { popup_type__c: 'Hologram' as EPopupType }],
  ['without pages', { popup_type__c: EPopupType.PageBuilder, popupPages: [] }],
  ['to rate the app, where it cannot be rated', { popup_type__c: EPopupType.RateApp }],
  ['that opens a survey', { popup_type__c: EPopupType.Survey, survey: { id: 1 } }],
])('a popup %s keeps nobody waiting', async (_, popup) => {
  offer(EPopupType.Url, popup);
  await start();
  const goOn = jest.fn();
  await finishWash(goOn);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
});

test('an unlimited survey comes with each visit of its screen, of which the return from it is none', async () => {
  const popup: Popup = {
    external_id__c: 'survey',
    popup_type__c: EPopupType.Survey,
    survey: { id: 1 },
    is_unlimited: true,
  };
  sandbox.data.popups.push({ trigger: EPopupTrigger.ScreenLoad, popup });
  await start();
  const [garage] = sandbox.data.branding.menuOptions.filter(({ name }) => name === 'GarageTab');
  const visit = () => act(() => popups.trigger(EPopupTrigger.ScreenLoad, undefined, garage));
  expect([await visit(), await visit(), await visit()]).toEqual([true, false, true]);
});

test('staff who act for a customer see none of their popups', async () => {
  await start({ as: 'admin', impersonatingUserId: 'user-member' });
  await letIn();
  expect(getAsked()).toEqual([]);
});

test('what was asked for one account is not shown on another', async () => {
  await start({ as: 'family' });
  await waitFor(() => expect(getAsked()).toHaveLength(1));
  offer(EPopupType.InAppRedirect, { description__c: 'For the family' });
  const release = sandbox.holdNext('popups/get-popup');
  const answer = popups.trigger(EPopupTrigger.CarWashComplete);
  await act(() => accounts.selectAccount('account-7'));
  release();
  expect(await act(() => answer)).toBe(false);
  expect(getSeen()).toEqual([]);
  expect(getAsked().at(-1)).toBe(EPopupTrigger.SubscriptionCancelled);
});

test('an animation that is still on its way is given time', async () => {
  offer(EPopupType.Animation, { onOpenAnimation: { key: ELottieAnimations.Success } });
  const { finishAnimations } = await start({ animationsLoading: true });
  jest.useFakeTimers();
  const goOn = jest.fn();
  const shown = popups.trigger(EPopupTrigger.CarWashComplete, goOn);
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(playAnimation).not.toHaveBeenCalled();
  finishAnimations();
  await act(() => jest.advanceTimersByTimeAsync(200));
  jest.useRealTimers();
  expect(playAnimation).toHaveBeenCalledWith(ELottieAnimations.Success);
  expect(await shown).toBe(true);
  expect(goOn).toHaveBeenCalledTimes(1);
});

const page = { popup_text: '<p>Look!</p>', button_text: 'Go' };
test.each<[string, Partial<Popup>, string, unknown[]]>([
  ['a survey', { popup_type__c: EPopupType.Survey, survey: { id: 1 } }, '', ['Survey', { survey: { id: 1 } }]],
  [
    'a plan at the price of the deal',
    {
      popup_type__c: EPopupType.Deal,
      deal: {
        id: '1',
        name: 'First month for $5',
        deal_type__c: EDealType.SubscriptionPromotion,
        deal_code__c: 'FIRST5',
        link_action_label__c: 'Join',
      },
    },
    'Join',
    ['PlanRoot', { screen: 'Plan Sign Up', params: { dealCode: 'FIRST5' } }],
  ],
  [
    'a wash with a code',
    {
      popup_type__c: EPopupType.PageBuilder,
      popupPages: [{ ...page, button_action_type: EButtonActionOptions.WashPromotion, promo_code: 'HALF' }],
    },
    'Go',
    ['Root', { screen: 'Wash', params: { screen: 'Initial', params: { promoCode: 'HALF', payPerWash: true } } }],
  ],
  [
    'a page of the web within the app',
    {
      popup_type__c: EPopupType.Url,
      popup_url: 'https://dunbrisk.test/',
      external_url_type: EExternalUrlType.Embedded,
      custom_button_text: 'Read',
    },
    'Read',
    ['WebPage', { title: 'Read', url: 'https://dunbrisk.test/' }],
  ],
  [
    'a screen of the menu',
    { popup_type__c: EPopupType.InAppRedirect, inAppRedirect: { name: 'About' } },
    'Learn More',
    ['Root', { screen: 'Menu', params: { screen: 'About', initial: false } }],
  ],
  [
    'the only vehicle whose membership ends',
    { popup_type__c: EPopupType.SubscriptionCancellation, popupPages: [page], delay_in_days: -7 },
    'Extend Membeship',
    ['GarageRoot', { screen: 'Edit Vehicle' }],
  ],
])('a popup leads to %s', async (_, popup, button, destination) => {
  const subscription = sandbox.data.accounts[1]?.vehicles[0]?.subscription;
  if (subscription) subscription.cancel_at = Date.now() / 1000 + 3 * 24 * 60 * 60;
  offer(EPopupType.Url, popup);
  await start();
  // As the way back from a wash does: it would close what the popup has opened.
  await finishWash(() => navigate('Root', { screen: 'Wash' }));
  if (button) await user.press(screen.getByRole('button', { name: button }));
  await waitFor(() => expect(navigate).toHaveBeenLastCalledWith(...destination));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});

test('a web page opens with the customer filled in, over the popup', async () => {
  offer(EPopupType.Url, { popup_url: 'https://dunbrisk.test/?mail=[email]' });
  await start();
  await finishWash();
  await user.press(screen.getByRole('button', { name: 'Learn More' }));
  expect(openWebBrowser).toHaveBeenCalledWith('https://dunbrisk.test/?mail=member@dunbrisk.test');
  expect(screen.getByRole('button', { name: 'Learn More' })).toBeVisible();
});

test.each([
  [{ button_action_type: EButtonActionOptions.SubscriptionPromotion }, 'No promo code provided'],
  [
    { button_action_type: EButtonActionOptions.ExternalUrl, external_url: 'dunbrisk.test' },
    'Url or url protocol prefix not configured properly',
  ],
  [{ button_action_type: 'DANCE' as EButtonActionOptions }, 'No match found for button action type DANCE'],
])('a page whose button is set up wrongly (%j) says so and can be left', async (action, message) => {
  offer(EPopupType.PageBuilder, { popupPages: [{ ...page, ...action }] });
  await start();
  await finishWash();
  await user.press(screen.getByRole('button', { name: 'Go' }));
  expect(screen.getByText(message)).toBeTruthy();
  const [closeError] = screen.getAllByRole('button', { name: 'Close' }).slice(-1);
  if (closeError) await user.press(closeError);
  await waitFor(() => expect(screen.queryByText('Look!')).not.toBeOnTheScreen());
});
