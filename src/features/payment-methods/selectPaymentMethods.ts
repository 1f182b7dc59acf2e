import { serverNow } from '@/common';
import type { PaymentMethod, PaymentMethodsContextValue } from './PaymentMethodsContext';
import type { UserPaymentInformation } from './useFetchPaymentMethods';

type SelectedPaymentMethods = Pick<
  PaymentMethodsContextValue,
  'defaultPaymentMethod' | 'userPaymentMethods' | 'defaultPaymentMethodReadOnly' | 'userPaymentMethodsReadOnly'
>;

/** Which cards may be charged, with a limit only those saved within the last so many minutes, and which are only shown. */
export function selectPaymentMethods(
  information: UserPaymentInformation | null,
  minutes: number | null,
): SelectedPaymentMethods {
  const { paymentMethods = [], defaultPaymentMethod } = information ?? {};
  const mayBeCharged = (card: PaymentMethod) => !minutes || getPaymentMethodCreatedInTimeFrame(card, minutes);

  const usableDefault =
    defaultPaymentMethod && mayBeCharged(defaultPaymentMethod)
      ? defaultPaymentMethod
      : minutes
        ? paymentMethods.find(mayBeCharged)
        : undefined;
  const others = paymentMethods.filter(({ id }) => id !== usableDefault?.id);
  const withDefaultFirst = (cards: PaymentMethod[]) => {
    if (!paymentMethods.length) return undefined;
    return usableDefault ? [usableDefault, ...cards] : cards;
  };

  const userPaymentMethods = withDefaultFirst(others.filter(mayBeCharged));
  const userPaymentMethodsReadOnly = withDefaultFirst(others);
  return {
    defaultPaymentMethod: usableDefault ?? userPaymentMethods?.[0],
    userPaymentMethods,
    defaultPaymentMethodReadOnly: defaultPaymentMethod ?? userPaymentMethodsReadOnly?.[0],
    userPaymentMethodsReadOnly,
  };
}

export function getPaymentMethodCreatedInTimeFrame({ created }: PaymentMethod, minutes: number) {
  return created !== undefined && created * 1000 > serverNow() - minutes * 60_000;
}
