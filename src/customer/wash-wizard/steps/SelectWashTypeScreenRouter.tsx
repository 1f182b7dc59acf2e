import type { ComponentType } from 'react';
import { EAcknowledgmentKey } from '@/common';
import { useAcknowledgmentCustomer } from '@/customer/terms/useAcknowledgmentCustomer';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { withAcceptAcknowledgmentGlobal } from '@/features/terms/withAcceptAcknowledgmentGlobal';
import { SelectWashTypeScreen } from './SelectWashTypeScreen';

/** Who says that nothing is attached to the vehicle answers for it. Each kind of wash has its own terms for that. */
export function SelectWashTypeScreenRouter() {
  const { category, hasAttachments } = useGetWashContext().washSelections;
  const Screen = hasAttachments ? SelectWashTypeScreen : (SCREENS[category ?? ''] ?? AfterBayTerms);
  return <Screen />;
}

const AfterTunnelTerms = after(EAcknowledgmentKey.TunnelAttachments);
const AfterBayTerms = after(EAcknowledgmentKey.BayAttachments);

const SCREENS: Partial<Record<string, ComponentType>> = {
  Tunnel: AfterTunnelTerms,
  'Self Service': SelectWashTypeScreen,
};

function after(terms: EAcknowledgmentKey) {
  return withAcceptAcknowledgmentGlobal(SelectWashTypeScreen, terms, true, useAcknowledgmentCustomer);
}
