import { TEST_IDS } from '@/core';
import { ZudContainer, ZudPill, ZudText } from '@/ui';

export function ServicePills({ services }: { services: string[] }) {
  const leftOut = services.length - MOST_PILLS;
  return (
    <ZudContainer flexDirection="row" flexWrap="wrap" gap={1}>
      {services.slice(0, MOST_PILLS).map(service => (
        <ServicePill key={service} text={service} />
      ))}
      {leftOut > 0 && <ServicePill text={`+ ${leftOut} more`} />}
    </ZudContainer>
  );
}

const MOST_PILLS = 7;

function ServicePill({ text }: { text: string }) {
  return (
    <ZudPill testID={TEST_IDS.Pills_ServicePill} colorType="primary" shade="dark" size="sm">
      <ZudText.BodyXsm color="white">{text}</ZudText.BodyXsm>
    </ZudPill>
  );
}
