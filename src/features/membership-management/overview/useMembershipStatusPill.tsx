import { useConfigurableText, useZudTheme } from '@/core';
import { EkPill } from '@/ui';
import { getMembershipStatus, type MembershipFacts } from './getMembershipStatus';

export function useMembershipStatusPill(facts: MembershipFacts) {
  const { colors } = useZudTheme();
  const configurableText = useConfigurableText();
  const { label, text, color } = getMembershipStatus(facts);

  return (
    <EkPill backgroundColor={colors[color]} textStyle={{ fontSize: 12 }}>
      {(text && configurableText(text)) || label}
    </EkPill>
  );
}
