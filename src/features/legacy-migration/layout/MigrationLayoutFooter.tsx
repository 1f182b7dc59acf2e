import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TEST_IDS } from '@/core';
import {
  type ZudAction,
  ZudActionButtonList,
  ZudContainer,
  ZudDivider,
  ZudSpacer,
  ZudTabletSpacingContainer,
} from '@/ui';

type FooterButton = Pick<ZudAction, 'label' | 'onPress' | 'loading' | 'disabled' | 'hide' | 'iconLeft'>;

interface MigrationLayoutFooterProps {
  confirmButton: FooterButton;
  denyButton: FooterButton;
  linkButton?: FooterButton;
}

/** What can be answered to a plan that was found. */
export function MigrationLayoutFooter({ confirmButton, denyButton, linkButton }: MigrationLayoutFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const actions: ZudAction[] = [
    { ...confirmButton, mode: 'principal-action' },
    { ...denyButton, mode: 'secondary-action-outlined' },
    ...(linkButton ? [{ ...linkButton, mode: 'secondary-action-outlined' }] : []),
  ];

  return (
    <>
      <ZudDivider />
      <ZudContainer testID={TEST_IDS.MigrationLayoutFooter_ZudContainer} backgroundColor="white" padding={4}>
        <ZudTabletSpacingContainer>
          <ZudActionButtonList actions={actions} />
        </ZudTabletSpacingContainer>
        <ZudSpacer height={bottom} />
      </ZudContainer>
    </>
  );
}
