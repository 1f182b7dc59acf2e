import { use } from 'react';
import { StyleSheet } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { useOneAtATime } from '@/ui/buttons/useOneAtATime';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { EkText } from '@/ui/text/EkText';
import { BottomSheetContext } from './BottomSheetContext';
import { SheetScrollView } from './SheetScrollView';

type ZudRetryBottomSheetProps = {
  title: string;
  body: string;
  retryButtonText?: string;
  cancelButtonText?: string;
  /** It tells of a failure, which it reports itself. */
  retryAction: () => Promise<{ success: boolean }>;
  successAction?: () => void;
};

/** The body of a sheet that tells of a failure and stays open until another try succeeds, or is given up. */
export function ZudRetryBottomSheet({
  title,
  body,
  retryButtonText = 'Retry',
  cancelButtonText = 'Cancel',
  retryAction,
  successAction,
}: ZudRetryBottomSheetProps) {
  const { colors } = useZudTheme();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { isBusy, run } = useOneAtATime();

  const retry = async () => {
    const { success } = await retryAction();
    if (!success) return;
    closeBottomSheetModal();
    successAction?.();
  };

  return (
    <SheetScrollView testID={TEST_IDS.ZudRetryBottomSheet_View_Ancestor} contentContainerStyle={styles.sheet}>
      <EkText size={18} accessibilityRole="header" style={styles.text}>
        {title}
      </EkText>
      <ZudDivider />
      <EkText size={16} style={[styles.text, { color: colors.grayDark }]}>
        {body}
      </EkText>
      <ZudButtonWide label={retryButtonText} colorType="accent" loading={isBusy} onPress={() => run(retry)} />
      <ZudButtonWide
        label={cancelButtonText}
        buttonType="text"
        colorType="primary"
        onPress={() => closeBottomSheetModal()}
      />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingBottom: 24 },
  text: { textAlign: 'center' },
});
