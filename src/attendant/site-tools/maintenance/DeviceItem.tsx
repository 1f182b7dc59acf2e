import { TEST_IDS } from '@/core';
import { Icon, ZudCard, ZudContainer, ZudText, ZudTouchableRipple } from '@/ui';
import type { HardwareDevice } from './HardwareDevice';

interface DeviceItemProps {
  device: HardwareDevice;
  handlePress?: (key: string) => void;
}

export function DeviceItem({ device: { key, label, description }, handlePress }: DeviceItemProps) {
  const text = (
    <ZudContainer testID={TEST_IDS.DeviceItem_ZudContainer_Description} flex={1}>
      <ZudText.BodyLg color="primary" fontWeight="bold">
        {label}
      </ZudText.BodyLg>
      <ZudText.BodyMd color="info">{description}</ZudText.BodyMd>
    </ZudContainer>
  );

  return (
    <ZudCard>
      {handlePress ? (
        <ZudTouchableRipple onPress={() => handlePress(key)}>
          <ZudContainer flexDirection="row" alignItems="center" padding={4}>
            {text}
            <Icon name="chevron-right" size={24} />
          </ZudContainer>
        </ZudTouchableRipple>
      ) : (
        <ZudContainer testID={TEST_IDS.DeviceItem_ZudContainer_Content} padding={4}>
          {text}
        </ZudContainer>
      )}
    </ZudCard>
  );
}
