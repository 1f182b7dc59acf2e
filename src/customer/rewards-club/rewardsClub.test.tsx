import { openRewardsClub, SAMPLE_REWARDS_CARD } from '@sandbox/data/rewardsClub';
import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { turnWheel } from '@test/turnWheel';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useKrsContext } from './KrsContext';
import { RewardsInitialScreen } from './RewardsInitialScreen';

const user = userEvent.setup();
const { cardNumber, pin } = SAMPLE_REWARDS_CARD;

beforeEach(() => openRewardsClub(sandbox.data));

const findBodies = (operation: string) =>
  sandbox.requests.filter(({ path }) => path.endsWith(`/krs/${operation}`)).map(({ body }) => body);

/** Connects the sample card to Marcus Ember, as on another phone. */
function connectCard() {
  const [card] = sandbox.data.rewardsCards;
  if (!card) throw new Error('There is no sample card.');
  card.userId = 'user-member';
  return card;
}

describe('the card', () => {
  const read = async () => {
    const { result } = renderHook(useKrsContext, { wrapper: inCustomerApp() });
    await waitFor(() => expect(result.current).toBeTruthy());
    return () => result.current;
  };

  test('is asked for only where the tenant has a rewards club', async () => {
    sandbox.data.integrations.pop();
    connectCard();
    const card = await read();
    expect(card()).toMatchObject({ isActive: false, cardNumber: null, balance: null });
    expect(findBodies('get-balance')).toEqual([]);
  });

  test('that was connected last counts, whatever balance arrives late', async () => {
    const card = await read();
    const release = sandbox.holdNext('krs/get-balance');
    act(() => void card().refreshBalance());
    await act(() => card().signIn({ customerNumber: cardNumber, pin }));
    await act(async () => release());
    expect(card()).toMatchObject({ cardNumber, balance: 1850 });
  });

  test('is gone after a sign-out, whatever arrives late, and its number is remembered', async () => {
    sandbox.data.branding.configurableTexts = sandbox.data.branding.configurableTexts.filter(
      ({ name }) => name !== 'KRS_SIGN_OUT_MESSAGE',
    );
    const card = await read();
    await act(() => card().signIn({ customerNumber: cardNumber, pin }));
    const releaseAll = ['get-balance', 'get-activity-and-balance'].map(path => sandbox.holdNext(`krs/${path}`));
    act(() => {
      card().refreshBalance();
      card().refreshActivityAndBalance();
    });
    await act(() => card().signOut());
    await act(async () => {
      for (const release of releaseAll) release();
    });
    expect(card()).toMatchObject({ cardNumber: null, balance: null, activity: null, cachedCardNumber: cardNumber });
  });
});

describe('who has no card yet', () => {
  const fillRegistration = async (choice: number, number?: string) => {
    render(<RewardsInitialScreen />, { wrapper: inCustomerApp() });
    await user.press(await screen.findByRole('tab', { name: 'Register' }));
    await user.press(screen.getByRole('combobox', { name: 'Do you have a physical card?' }));
    turnWheel(choice);
    await press('Done');
    if (number) await user.type(screen.getByLabelText('Card number'), number);
    for (const label of ['Pin', 'Confirm pin']) await user.type(screen.getByLabelText(label), '2468');
  };

  test('reads beside the field what is wrong with the PIN and with the number', async () => {
    render(<RewardsInitialScreen />, { wrapper: inCustomerApp() });
    const number = await screen.findByLabelText('Card or phone number');
    await user.type(number, '6085550122');
    await user.type(screen.getByLabelText('Pin'), '1111');
    await press('Connect');
    await screen.findByText('Incorrect pin');
    screen.getByText('Is 608-555-0122 the phone on your card?');

    await user.clear(number);
    await user.type(number, '6010000000000000');
    await waitFor(() => expect(screen.queryByText('Incorrect pin')).not.toBeOnTheScreen());
    await press('Connect');
    await screen.findByText('Card number 6010000000000000 not found');
  });

  test('connects one that the club has found for them', async () => {
    render(<RewardsInitialScreen />, { wrapper: inCustomerApp() });
    await press(cardNumber);
    await user.type(screen.getByLabelText('Pin'), pin);
    await press('Connect');
    await screen.findByText('Wrong rewards card?');
  });

  test.each([
    ['a card in their hand', 1, '6010880099999999', 'register-physical'],
    ['no card at all', 2, undefined, 'register-virtual'],
  ])('registers with %s, by a PIN that nobody can read', async (_, choice, number, operation) => {
    await fillRegistration(choice, number);
    for (const label of ['Pin', 'Confirm pin']) {
      expect(screen.getByLabelText(label)).toHaveProp('secureTextEntry', true);
    }
    await press('Register');
    await screen.findByText('Wrong rewards card?');
    expect(findBodies(operation)).toEqual([{ pin: '2468', ...(number && { cardNumber: number }) }]);
  });

  test.each([
    ['was lost', false],
    ['was lost with the connection', true],
  ])('gets one card when the answer %s', async (_, isOffline) => {
    await fillRegistration(2);
    const count = sandbox.data.rewardsCards.length;
    sandbox.loseNext('krs/register-virtual');
    if (isOffline) sandbox.failNext('krs/get-balance', 503);
    await press('Register');
    await screen.findByText('Wrong rewards card?');
    expect(sandbox.data.rewardsCards).toHaveLength(count + 1);
  });
});

describe('who has a card', () => {
  test('sees the fullest punch cards first, and how the points came and went', async () => {
    connectCard();
    render(<RewardsInitialScreen />, { wrapper: inCustomerApp() });
    await user.press(await screen.findByRole('tab', { name: 'Clubs' }));
    await screen.findByText('Buy 7 more coffees and the next one is free');
    expect(screen.getAllByText(/^\d+\/\d+$/).map(({ props }) => props.children)).toEqual(['4/8', '3/10']);

    await user.press(screen.getByRole('tab', { name: 'Activity' }));
    await screen.findByText('Redeemed at Monona Fuel & Deli');
    screen.getByText('-1,500 pts');
    screen.getByText('+350 pts');
  });

  test('can try again when the club does not answer', async () => {
    connectCard();
    sandbox.failNext('krs/get-club-status', 500);
    render(<RewardsInitialScreen />, { wrapper: inCustomerApp() });
    await user.press(await screen.findByRole('tab', { name: 'Clubs' }));
    await screen.findByText('The rewards club does not answer');
    await press('Close');
    await press('Try again');
    await screen.findByText('4/8');
  });
});
