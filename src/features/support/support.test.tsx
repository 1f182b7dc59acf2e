import { ThemeForTests } from '@test/renderWithTheme';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';
import {
  type AppMode,
  BrandingContextProvider,
  type Integration,
  IntegrationContextProvider,
  ModeProvider,
  NeedsAssistanceProvider,
  navigationRef,
  selectBranding,
  type TenantInformation,
  useAppModeContext,
  useNeedsAssistanceContext,
} from '@/core';
import { NeedAssistanceMenu } from './NeedAssistanceMenu';
import { SomethingWentWrongScreen } from './SomethingWentWrongScreen';

const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const hasScreens = jest.spyOn(navigationRef, 'isReady');
beforeEach(() => {
  openURL.mockClear();
  hasScreens.mockReturnValue(true);
});

const EVERY_WAY: TenantInformation = {
  support_email: 'help@dunbrisk.test',
  support_text_phone_number: '(608) 555-0101',
  support_phone_number__c: '6085550100',
};

let assistance: ReturnType<typeof useNeedsAssistanceContext>;

function open(
  generalInformation: TenantInformation,
  { appMode = 'Customer' as AppMode, ticket = false, screen = <SomethingWentWrongScreen /> } = {},
) {
  const activeIntegrationsByKey: Record<string, Integration[]> = ticket ? { ZENDESK: [{ id: 1, key: 'ZENDESK' }] } : {};
  // Sheets are drawn by a host that stands inside of these providers, as in the app.
  render(
    <ModeProvider>
      <NeedsAssistanceProvider>
        <BrandingContextProvider value={selectBranding({ branding: { generalInformation } }, [], 'dunbrisk')}>
          <IntegrationContextProvider
            value={{ activeIntegrationsByKey, activeIntegrationsById: {}, loadingActiveIntegrations: false }}
          >
            <ThemeForTests texts={{ NO_HELP_OPTIONS: 'Ask at the site.' }}>
              <Mode appMode={appMode} />
              {screen}
            </ThemeForTests>
          </IntegrationContextProvider>
        </BrandingContextProvider>
      </NeedsAssistanceProvider>
    </ModeProvider>,
  );
}

function Mode({ appMode }: { appMode: AppMode }) {
  assistance = useNeedsAssistanceContext();
  const { enterAttendantMode } = useAppModeContext();
  useEffect(() => {
    if (appMode === 'Attendant') enterAttendantMode();
  }, [appMode, enterAttendantMode]);
  return null;
}

const askForHelp = () => fireEvent.press(screen.getByRole('button', { name: 'Need Assistance?' }));

test('a single way to support is taken at once', () => {
  open({ support_phone_number__c: '6085550100' });
  askForHelp();
  expect(openURL).toHaveBeenCalledWith('tel://+16085550100');
  expect(screen.queryByRole('button', { name: 'Call' })).toBeNull();
});

test('several are offered in their order, and the one taken closes the menu', () => {
  open(EVERY_WAY, { ticket: true });
  act(() => assistance.setCancellationSupportData({ reason: 'Moving away' }));
  askForHelp();
  const ways = ['Email', 'Text', 'Call', 'Support Ticket'];
  const offered = screen.getAllByText(new RegExp(`^(${ways.join('|')})$`));
  expect(offered.map(label => label.props.children)).toEqual(ways);

  fireEvent.press(screen.getByRole('button', { name: 'Text' }));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^sms:\+16085550101\?body=.*Moving%20away$/));
  expect(screen.queryByRole('button', { name: 'Text' })).toBeNull();
  expect(assistance.cancellationSupportData).toBeUndefined();
});

test('a ticket is offered only where there is a screen to write it on', () => {
  hasScreens.mockReturnValue(false);
  open({}, { ticket: true });
  askForHelp();
  expect(screen.getByText('Ask at the site.')).toBeTruthy();
});

test('a tenant without any says so', () => {
  open({});
  askForHelp();
  expect(screen.getByText('Ask at the site.')).toBeTruthy();
});

test('attendants are offered help only where the tenant wants it', () => {
  open(EVERY_WAY, { appMode: 'Attendant' });
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Need Assistance?' })).toBeNull();
});

test('who is not signed in can only call', () => {
  open(EVERY_WAY, { ticket: true, screen: <NeedAssistanceMenu /> });
  askForHelp();
  expect(openURL).toHaveBeenCalledWith('tel://+16085550100');
  expect(screen.queryByRole('button', { name: 'Email' })).toBeNull();

  act(() => assistance.setNeedsAssistanceUser({ name: 'Ann Lee', email__c: 'ann@dunbrisk.test' }));
  askForHelp();
  expect(screen.getByRole('button', { name: 'Email' })).toBeTruthy();
});

test('without a number to call they are told what to do', () => {
  open({ support_email: 'help@dunbrisk.test' }, { screen: <NeedAssistanceMenu /> });
  askForHelp();
  expect(screen.getByText('Ask at the site.')).toBeTruthy();
});
