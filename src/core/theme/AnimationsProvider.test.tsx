import { createSandbox } from '@sandbox/createSandbox';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ELottieAnimations } from '@/common';
import { TEST_IDS } from '@/core/test-ids/TEST_IDS';
import { errorReports } from '@/sdk/error-reports';
import { useAnimationContext } from './AnimationContext';
import { AnimationsProvider } from './AnimationsProvider';
import { BrandingContextProvider } from './BrandingContext';
import { selectBranding } from './selectBranding';
import { ZudThemeProvider } from './ZudThemeProvider';

const fetchMock = jest.spyOn(globalThis, 'fetch');
let animations: ReturnType<typeof useAnimationContext>;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

async function openApp() {
  const { Success, Failed } = ELottieAnimations;
  const list = [Success, Failed].map((key, id) => ({ id, key, source: `http://localhost:4000/animations/${key}` }));
  const { branding } = createSandbox().data;
  render(
    <BrandingContextProvider value={selectBranding({ branding }, list, 'dunbrisk')}>
      <ZudThemeProvider>
        <AnimationsProvider>
          <Screen />
        </AnimationsProvider>
      </ZudThemeProvider>
    </BrandingContextProvider>,
  );
  await waitFor(() => expect(animations.loading).toBe(false));
}

function Screen() {
  animations = useAnimationContext();
  return null;
}

const play = (key: ELottieAnimations) => {
  let plays = false;
  act(() => {
    plays = animations.playAnimation(key);
  });
  return plays;
};

const getPlayer = () => screen.queryByTestId(TEST_IDS.LottiePlayer_AnimatedLottieView);

test.each([
  ['animationFinish', { isCancelled: false }],
  ['animationFailure', { error: 'not a document' }],
])('an animation plays once over the screen and goes (%s)', async (event, nativeEvent) => {
  fetchMock.mockImplementation(createSandbox().fetch);
  await openApp();
  expect(play(ELottieAnimations.QrScan)).toBe(false);
  expect(play(ELottieAnimations.Success)).toBe(true);
  expect(getPlayer()).toHaveProp('loop', false);

  fireEvent(screen.getByTestId(TEST_IDS.LottiePlayer_AnimatedLottieView), event, { nativeEvent });
  expect(getPlayer()).toBeNull();
});

test('one that cannot be downloaded in three tries is reported and plays nothing', async () => {
  const sandbox = createSandbox();
  fetchMock.mockImplementation((input, init) =>
    String(input).endsWith(ELottieAnimations.Failed)
      ? Promise.resolve(new Response('<html>', { status: 200 }))
      : sandbox.fetch(input, init),
  );
  await openApp();
  expect(fetchMock).toHaveBeenCalledTimes(1 + 3);
  expect(errorReports.capture).toHaveBeenCalledWith(
    expect.objectContaining({ error: new Error('Error loading source json for animation with key (FAILED)') }),
  );
  expect(play(ELottieAnimations.Failed)).toBe(true);
  expect(getPlayer()).toBeNull();
  expect(animations.animationsKeyed.SUCCESS?.sourceJson).toBeDefined();
});
