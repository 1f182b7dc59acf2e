import type { EGarageScreens } from '@/features/garage/EGarageScreens';
import type { ESelectMode } from '@/features/garage/ESelectMode';

/** The garage of the customer who is served. */
export type GarageParamList = {
  [Screen in EGarageScreens]: Screen extends EGarageScreens.Initial
    ? { selectMode?: ESelectMode } | undefined
    : undefined;
};
