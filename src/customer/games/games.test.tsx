import { ALL_BUT_THE_DATE } from '@test/allButTheDate';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { HILLDALE, placePhone } from '@test/phoneLocation';
import { pressText } from '@test/press';
import { sandbox } from '@test/sandbox';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkGameScreen } from './EkGameScreen';
import { useGames } from './GamesContext';
import { GamesScreen } from './GamesScreen';
import { SpinnerGameScreen } from './SpinnerGameScreen';

jest.mock('@/sdk/image-size', () => ({ getImageSize: async () => ({ width: 600, height: 180 }) }));
jest.mock('@/sdk/web-view', () => ({ WebView: 'WebView' }));

const LOG = 'log-user-game-time';
const NOON = new Date(2026, 5, 1, 12).getTime();
const GAMES = 'http://localhost:4000/games';
const callsTo = (operation: string) => sandbox.requests.filter(({ path }) => path.endsWith(operation));

describe('the list', () => {
  test('a game with a free spin opens for this customer and account', async () => {
    render(<GamesScreen />, { wrapper: inCustomerApp() });
    await pressText('Spin to Win');
    fireEvent.press(await screen.findByLabelText('Free spin 1'));
    const [spin] = sandbox.data.games.spins.filter(({ spinnerId }) => spinnerId === 2);
    expect(getRoute()).toEqual([
      'SpinnerGame',
      { url: `${GAMES}/spinner-game/DUNBRISK/user-member/${spin?.id}/account-2` },
    ]);
  });

  test('one that was played tells when it can be played again', async () => {
    const hoursAgo = (hours: number) => Date.now() - hours * 60 * 60 * 1000;
    sandbox.data.games.spins.push(
      { id: 1, userId: 'user-member', spinnerId: 1, played: hoursAgo(1) },
      { id: 2, userId: 'user-member', spinnerId: 2, played: hoursAgo(60) },
    );
    render(<GamesScreen />, { wrapper: inCustomerApp() });
    await pressText('Spin to Win');
    expect(await screen.findByText('Next Free Spin in 3 Days')).toBeTruthy();
    expect(screen.getByText('Next Free Spin in 1 Day')).toBeTruthy();
  });

  test('where the site has no prizes there is only the arcade', async () => {
    for (const site of sandbox.data.sites) site.allow_spin_to_win = false;
    render(<GamesScreen />, { wrapper: inCustomerApp() });
    fireEvent.press(await screen.findByLabelText('Game 2'));
    expect(getRoute()).toEqual(['Game', { url: `${GAMES}/arcade/2` }]);
    expect(screen.queryByText('Spin to Win')).toBeNull();
  });

  test('games that could not be loaded can be asked for again', async () => {
    sandbox.failNext('arcades/get', 500);
    render(<GamesScreen />, { wrapper: inCustomerApp() });
    await pressText('Arcade');
    await pressText('Try again');
    expect(await screen.findByLabelText('Game 1')).toBeTruthy();
  });
});

test('games at an event are for those who are there', async () => {
  placePhone(HILLDALE);
  const { result } = renderHook(useGames, { wrapper: inCustomerApp() });
  await waitFor(() => expect(result.current).toBeTruthy());
  act(() => result.current.load());
  await waitFor(() => expect(result.current.freeSpinCount).toBe(3));

  placePhone({ latitude: 43, longitude: -89 });
  await act(() => result.current.fetchSpinnerGames());
  expect(result.current.freeSpinCount).toBe(2);
});

test('the time in front counts, each stretch by itself', async () => {
  const listeners: ((state: string) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: string) => void);
    return { remove() {} };
  });
  const become = (state: string) => act(async () => listeners.forEach(tell => void tell(state)));
  AppState.currentState = 'active';
  jest.useFakeTimers({ now: NOON, doNotFake: ALL_BUT_THE_DATE });

  const params = { url: `${GAMES}/arcade/2` };
  const { unmount } = render(<EkGameScreen />, { wrapper: inCustomerApp('member', { params }) });
  await waitFor(() => expect(callsTo(LOG)).toHaveLength(1));
  for (const state of ['inactive', 'active', 'inactive']) await become(state);
  jest.setSystemTime(NOON + 5_000);
  await become('background');
  jest.setSystemTime(NOON + 60_000);
  for (const state of ['inactive', 'active']) await become(state);
  jest.setSystemTime(NOON + 63_000);
  unmount();

  await waitFor(() => expect(callsTo(LOG)).toHaveLength(4));
  expect(sandbox.data.games.plays.map(({ duration }) => duration)).toEqual([5, 3]);
  jest.useRealTimers();
});

test('the page of a wheel has the games loaded anew, and closes some time after its end', async () => {
  const params = { url: `${GAMES}/spinner-game` };
  render(<SpinnerGameScreen />, { wrapper: inCustomerApp('member', { params }) });
  const page = await screen.findByTestId(TEST_IDS.WebPageScreen_EkWebView);
  const tell = (message: string) => act(async () => page.props.onMessage(message));

  for (const message of ['hello', '{"type":"PLAYED"}', '{"type":"CHEERED","gameId":1}']) await tell(message);
  expect(callsTo('get-game-states')).toHaveLength(0);
  await tell('{"type":"PLAYED","gameId":1}');
  await waitFor(() => expect(callsTo('get-game-states')).toHaveLength(1));

  jest.useFakeTimers();
  await tell('{"type":"ENDED","gameId":1}');
  act(() => jest.advanceTimersByTime(4999));
  expect(getRoute()).toEqual(['Here', params]);
  act(() => jest.advanceTimersByTime(1));
  expect(getRoute()).toEqual(['Root']);
  jest.useRealTimers();
});
