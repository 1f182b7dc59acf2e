import { ELottieAnimations } from '@/common';
import { DUNBRISK_TENANT_KEY } from '@/core/storage/tenantKeys';
import { useTenant } from '@/core/tenant/TenantContext';
import { useAnimationContext } from '@/core/theme/AnimationContext';
import { EkLoadingScreenBase, type EkLoadingScreenBaseProps } from './EkLoadingScreenBase';

export { ELottieAnimations as ELoaderOptions } from '@/common';

type EkLoadingScreenProps = Omit<EkLoadingScreenBaseProps, 'source' | 'children'> & {
  animationKey?: ELottieAnimations;
  /** Off for places that rather show nothing than the common loader. */
  fallbackToDefault?: boolean;
};

/** Stands in place of a screen's content while that loads, with the tenant's animation for the occasion. */
export function EkLoadingScreen({
  animationKey = ELottieAnimations.BaseLoader,
  fallbackToDefault = true,
  loop = true,
  ...props
}: EkLoadingScreenProps) {
  const { animationsKeyed } = useAnimationContext();
  const { tenantKey } = useTenant();

  const usesLoaderOfBuild = animationKey === ELottieAnimations.BaseLoader && tenantKey === DUNBRISK_TENANT_KEY;
  const source = usesLoaderOfBuild ? undefined : animationsKeyed[animationKey]?.sourceJson;

  if (!source && !fallbackToDefault) return null;
  // The player only starts when it is mounted: by its key, another animation in the same place starts too.
  return <EkLoadingScreenBase key={animationKey} {...props} source={source} loop={loop} />;
}
