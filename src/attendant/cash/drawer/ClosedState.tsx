import { ZudButtonWide, ZudContainer, ZudFooter, ZudScrollContainer, ZudText } from '@/ui';
import type { OpenStateProps } from './OpenState';

interface ClosedStateProps extends Pick<OpenStateProps, 'refreshControl'> {
  onOpen: () => void;
}

export function ClosedState({ onOpen, refreshControl }: ClosedStateProps) {
  return (
    <ZudContainer flex={1}>
      <ZudScrollContainer refreshControl={refreshControl} padding={6} gap={1}>
        <ZudText.BodyMd color="info">Status</ZudText.BodyMd>
        <ZudText.BodyXxl color="text" fontWeight="bold">
          Closed
        </ZudText.BodyXxl>
      </ZudScrollContainer>
      <ZudFooter>
        <ZudButtonWide buttonType="filled" colorType="accent" label="Open Drawer" onPress={onOpen} />
      </ZudFooter>
    </ZudContainer>
  );
}
