import type { ComponentType } from 'react';
import type { EAcknowledgmentKey } from '@/common';
import { EkLoadingScreen } from '@/core';
import { describeAcknowledgment } from './Acknowledgment';
import { AcknowledgmentScreen } from './AcknowledgmentScreen';
import type { DeviceAcknowledgmentRequest, useAcknowledgmentGlobal } from './useAcknowledgmentGlobal';

/** The screen, after its legal text was accepted. Each app hands in its own hook. */
export function withAcceptAcknowledgmentGlobal<Props extends object>(
  Screen: ComponentType<Props>,
  acknowledgmentKey: EAcknowledgmentKey,
  device = false,
  useAcknowledgment: (request: DeviceAcknowledgmentRequest) => ReturnType<typeof useAcknowledgmentGlobal>,
) {
  return function WithAcceptAcknowledgment(props: Props) {
    const { acknowledgment, accepted, loadingData, accepting, acceptAcknowledgment } = useAcknowledgment({
      acknowledgmentKey,
      device,
    });

    if (loadingData) return <EkLoadingScreen />;
    if (accepted || !acknowledgment) return <Screen {...props} />;
    return (
      <AcknowledgmentScreen
        {...describeAcknowledgment(acknowledgment)}
        accept={acceptAcknowledgment}
        accepting={accepting}
      />
    );
  };
}
