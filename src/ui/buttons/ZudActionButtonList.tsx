import { TEST_IDS } from '@/core';
import type { ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { useButtonShare } from './useButtonShare';
import type { ZudAction } from './ZudAction';
import { ZudActionButton } from './ZudActionButton';

type ZudActionButtonListProps = Pick<ZudContainerStyleProps, 'alignItems' | 'justifyContent'> & {
  actions: ZudAction[];
  flexDirection?: 'column' | 'row';
  accessibilityLabel?: string;
};

export function ZudActionButtonList({
  actions,
  flexDirection = 'column',
  accessibilityLabel,
  ...cell
}: ZudActionButtonListProps) {
  const share = useButtonShare();
  const isRow = flexDirection === 'row';

  return (
    <ZudContainer
      testID={TEST_IDS.ZudActionButtonList_ZudContainer_Ancestor}
      accessibilityLabel={accessibilityLabel}
      flexDirection={flexDirection}
      flexWrap={isRow ? 'wrap' : undefined}
      fullWidth
      gap={4}
    >
      {actions
        .filter(({ hide }) => !hide)
        .map(action => (
          <ZudContainer
            key={action.label}
            testID={TEST_IDS.ZudActionButtonList_ZudContainer_Parent}
            {...(isRow && share)}
            {...cell}
          >
            <ZudActionButton {...action} />
          </ZudContainer>
        ))}
    </ZudContainer>
  );
}
