import type { PropsWithChildren } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import type { ZudAction } from '@/ui/buttons/ZudAction';
import { ZudActionButton } from '@/ui/buttons/ZudActionButton';
import { ZudModalBase } from './ZudModalBase';
import { ZudModalComponentDivider } from './ZudModalComponentDivider';
import { ZudModalContainerAction } from './ZudModalContainerAction';

type ZudModalActionContentProps = PropsWithChildren<{
  visible: boolean;
  onClose?: () => void;
  titleText?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  actions: ZudAction[];
}>;

/** On a tablet only its close button closes it. */
export function ZudModalActionContent({
  visible,
  onClose,
  titleText,
  onLayout,
  actions,
  children,
}: ZudModalActionContentProps) {
  return (
    <ZudModalContainerAction visible={visible} onClose={onClose}>
      <ZudModalBase titleText={titleText} onClose={onClose} onLayout={onLayout}>
        {children}
        <ZudModalComponentDivider />
        {actions.map(action => (
          <View key={action.label} style={{ marginTop: 16 }}>
            <ZudActionButton {...action} />
          </View>
        ))}
      </ZudModalBase>
    </ZudModalContainerAction>
  );
}
