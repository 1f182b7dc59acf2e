import { createBranding } from '@sandbox/data/branding';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, Text } from 'react-native';
import { BrandingContextProvider, LoadingProvider, selectBranding } from '@/core';
import { RefreshLocationEvent } from '@/features/locations/RefreshLocationEvent';
import { incomingLinks } from '@/sdk/incoming-links';
import { useDeepLinkContext } from './DeepLinkContext';
import { DeepLinkProvider } from './DeepLinkProvider';

const DEALS = 'dunbrisk://open?menuOptionId=4';
const GARAGE = 'dunbrisk://open?menuOptionId=3';

let link: ReturnType<typeof useDeepLinkContext>;
let arrive: (address: string) => void;

function Screen() {
  link = useDeepLinkContext();
  return <Text>The app</Text>;
}

async function start(first: Promise<string | null>) {
  jest.spyOn(incomingLinks, 'getWaiting').mockReturnValue(first);
  jest.spyOn(incomingLinks, 'subscribe').mockImplementation(listener => {
    arrive = address => act(() => listener(address));
    return () => {};
  });
  render(
    <LoadingProvider>
      <BrandingContextProvider value={selectBranding(createBranding(), [], 'dunbrisk')}>
        <DeepLinkProvider>
          <Screen />
        </DeepLinkProvider>
      </BrandingContextProvider>
    </LoadingProvider>,
  );
  await act(async () => {});
}

test('the app waits until it is known by which link it was opened', async () => {
  let answer = (_: string) => {};
  await start(new Promise(resolve => (answer = resolve)));
  expect(screen.queryByText('The app', { includeHiddenElements: true })).toBeNull();
  await act(async () => answer(DEALS));
  expect(link.initialBottomTab?.name).toBe('Deals');
});

test('the app starts when the system fails to name the link', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await start(Promise.reject(new Error('No answer')));
  expect(link.initialBottomTab).toBeUndefined();
});

test('a later link takes the place of an earlier one, and the same link counts anew', async () => {
  await start(Promise.resolve(DEALS));
  arrive(GARAGE);
  const first = link.initialBottomTab;
  expect(first?.name).toBe('GarageTab');
  arrive(GARAGE);
  expect(link.initialBottomTab).toEqual(first);
  expect(link.initialBottomTab).not.toBe(first);
  act(() => link.setUrl());
  expect(link.initialBottomTab).toBeUndefined();
});

test.each(['dunbrisk://wipe', 'https://dunbrisk.test/wipe'])('%s asks before it deletes anything', async address => {
  const ask = jest.spyOn(Alert, 'alert').mockClear().mockImplementation();
  await start(Promise.resolve(address));
  await waitFor(() => expect(ask).toHaveBeenCalledTimes(1));
  expect(ask.mock.calls[0]?.[0]).toBe('Wipe App Data');
  expect(link.initialBottomTab).toBeUndefined();
});

test('a link can ask for a fresh position', async () => {
  const refresh = jest.fn();
  RefreshLocationEvent.subscribe(refresh);
  await start(Promise.resolve(null));
  arrive('dunbrisk://refresh-location?menuOptionId=4');
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(link.initialBottomTab).toBeUndefined();
});
