import type { NewCustomer } from '@/attendant/new-customer/creation/NewCustomer';
import type { EConfigurableText } from '@/common';
import { useDynamicApi, useFetchData } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { EQuickSignUpType } from './EQuickSignUpType';

interface QuickSignupSetup {
  signUpType: EQuickSignUpType;
  headerKey: EConfigurableText;
  subheaderKey: EConfigurableText;
  sendTextButtonKey: EConfigurableText;
  consentHeaderKey: EConfigurableText;
  consentBodyKey: EConfigurableText;
  onContinue: (customer: NewCustomer) => Promise<unknown>;
  onSkip?: () => unknown;
}

export interface QuickSignupConfig extends QuickSignupSetup {
  fieldConfig: FieldConfig;
}

type FieldConfig = Record<'name' | 'phone' | 'email', { isDisplayed: boolean; isRequired: boolean }>;

/** How somebody new is taken down on one screen. Nothing where the site does it in several steps. */
export function useQuickSignupConfig(setup: QuickSignupSetup): QuickSignupConfig | undefined {
  const { dynamic } = useDynamicApi();
  const { currentLocation } = useLocationContext();
  const { data } = useFetchData(() => dynamic<SignUpConfigRow>('customerSignUpConfig', {}), { followsAccount: false });
  if (!currentLocation?.enable_quick_customer_sign_up) return undefined;

  const row = data?.[0];
  return { ...setup, fieldConfig: row ? mapFieldConfig(setup.signUpType, row) : DEFAULTS[setup.signUpType] };
}

type SignUpConfigRow = Partial<
  Record<`new_${'member' | 'contact'}_${keyof FieldConfig}_${'is_displayed' | 'is_required'}`, boolean | null>
>;

function mapFieldConfig(signUpType: EQuickSignUpType, row: SignUpConfigRow): FieldConfig {
  const read = (field: keyof FieldConfig) => ({
    isDisplayed: !!row[`new_${signUpType}_${field}_is_displayed`],
    isRequired: !!row[`new_${signUpType}_${field}_is_required`],
  });
  return { name: read('name'), phone: read('phone'), email: read('email') };
}

const HIDDEN = { isDisplayed: false, isRequired: false };
const REQUIRED = { isDisplayed: true, isRequired: true };
const DEFAULTS: Record<EQuickSignUpType, FieldConfig> = {
  [EQuickSignUpType.Member]: { name: HIDDEN, phone: REQUIRED, email: REQUIRED },
  [EQuickSignUpType.Contact]: { name: HIDDEN, phone: REQUIRED, email: HIDDEN },
};
