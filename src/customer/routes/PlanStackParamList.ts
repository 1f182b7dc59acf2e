import type { PlanSignUpParams } from '@/features/plans/sign-up/PlanSignUpParams';

export enum EPlanStackScreen {
  RetentionOffer = 'Retention Offer',
}

export type PlanStackParamList = {
  'Plan Sign Up': PlanSignUpParams | undefined;
  'Plan Cancellation': undefined;
  [EPlanStackScreen.RetentionOffer]: undefined;
  PausePlan: undefined;
  SalesDisabled: undefined;
};
