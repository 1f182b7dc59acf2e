import { render, screen } from '@testing-library/react-native';
import { ELottieAnimations } from '@/common';
import { environment } from '@/core/environment/environment';
import { DUNBRISK_TENANT_KEY } from '@/core/storage/tenantKeys';
import { TenantContextProvider } from '@/core/tenant/TenantContext';
import { TEST_IDS } from '@/core/test-ids/TEST_IDS';
import { AnimationContext, type DownloadedAnimation } from '@/core/theme/AnimationContext';
import { EkLoadingScreen } from './EkLoadingScreen';

const { BaseLoader, Success, Failed } = ELottieAnimations;
const { defaultLoader } = environment.images;
const tenantLoader = { ...defaultLoader, nm: 'of the tenant' };

const animations = [BaseLoader, Success].map(
  (key, id): DownloadedAnimation => ({ id, key, source: '', sourceJson: tenantLoader }),
);

function show(tenantKey: string, props: Parameters<typeof EkLoadingScreen>[0]) {
  const animationsKeyed = Object.fromEntries(animations.map(animation => [animation.key, animation]));
  const context = { playAnimation: () => false, stopAnimation: () => {}, loading: false, animationsKeyed };
  render(
    <TenantContextProvider value={{ tenantKey }}>
      <AnimationContext value={context}>
        <EkLoadingScreen {...props} />
      </AnimationContext>
    </TenantContextProvider>,
  );
}

test.each([
  ["the tenant's loader", 'OTHER', undefined, tenantLoader],
  ["the build's loader, for the tenant that it belongs to", DUNBRISK_TENANT_KEY, undefined, defaultLoader],
  ["the tenant's animation for an occasion", DUNBRISK_TENANT_KEY, Success, tenantLoader],
  ["the build's loader where the tenant has no animation", 'OTHER', Failed, defaultLoader],
])('%s plays', (_, tenantKey, animationKey, document) => {
  show(tenantKey, { animationKey });
  expect(screen.getByTestId(TEST_IDS.LottiePlayer_AnimatedLottieView)).toHaveProp(
    'sourceJson',
    JSON.stringify(document),
  );
});

test('a place that wants no common loader stays empty', () => {
  show('OTHER', { animationKey: Failed, fallbackToDefault: false });
  expect(screen.toJSON()).toBeNull();
});

test('only a wait is announced as one', () => {
  show('OTHER', { animationKey: Success, loop: false });
  expect(screen.queryByRole('progressbar')).toBeNull();
});
