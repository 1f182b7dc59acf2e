import { calculateHasJoined } from '@/common';
import type { AccountVehicle } from '@/core';

/** Whether a plan can be bought for the vehicle. One that has ended may still be named with it. */
export const hasNoPlan = ({ subscription }: Pick<AccountVehicle, 'subscription'>) => !calculateHasJoined(subscription);
