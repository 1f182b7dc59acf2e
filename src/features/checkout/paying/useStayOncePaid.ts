import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { type Invoice, isPaid } from '@/common';
import { useOnChange } from '@/core';

/** Whoever has paid can't go back, to choose and pay again, before they have what they paid for. */
export function useStayOncePaid(invoice: Invoice | null | undefined) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isDone = isPaid(invoice);

  useOnChange(() => {
    if (!isDone) return;
    navigation.dispatch(state => {
      const routes = state.routes.filter(route => route.key === key);
      return CommonActions.reset({ ...state, routes, index: 0 });
    });
  }, [isDone]);
}
