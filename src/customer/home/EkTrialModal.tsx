import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EBrandingImage, getProperArticle } from '@/common';
import { TEST_IDS, useBrandingContext, useZudTheme } from '@/core';
import { useMemberContext } from '@/customer/plans/MemberContext';
import { openWashTab } from '@/customer/routes/openWashTab';
import { useUserContext } from '@/customer/user/UserContext';
import { EBillingStatus } from '@/features/accounts/EBillingStatus';
import { EkModal, EkText, ZudBrandImage, ZudButton } from '@/ui';

/** Tells new customers of the free wash that their device has. */
export function EkTrialModal() {
  const { billingStatus } = useMemberContext();
  const { firstLogin } = useUserContext();
  const { info } = useBrandingContext();
  const { colors } = useZudTheme();
  const [isVisible, setIsVisible] = useState(firstLogin && billingStatus === EBillingStatus.Trial);

  const close = () => setIsVisible(false);
  const collect = () => {
    close();
    openWashTab('Initial');
  };
  const account = [info?.name, 'account'].filter(Boolean).join(' ');

  return (
    <EkModal
      testID={TEST_IDS.TrialModal_EkModal}
      accessibilityLabel="Free wash"
      visible={isVisible}
      onDismiss={close}
      onClose={close}
      modalStyles={{ paddingHorizontal: 0 }}
    >
      <View testID={TEST_IDS.TrialModal_View_Container} style={styles.content}>
        <EkText.Bold
          testID={TEST_IDS.TrialModal_EkText}
          accessibilityRole="header"
          size={34}
          style={[styles.centered, { color: colors.primary }]}
        >
          FREE WASH!
        </EkText.Bold>
        <ZudBrandImage
          testID={TEST_IDS.TrialModal_Image}
          image={EBrandingImage.Generic}
          width="55%"
          height={180}
          resizeMode="contain"
        />
        <EkText testID={TEST_IDS.TrialModal_EkTextBody} size={16} style={styles.centered}>
          {`Thank you for creating ${getProperArticle(account)} ${account}! To express our gratitude, your first wash is on the house. Enjoy!`}
        </EkText>
        <View testID={TEST_IDS.TrialModal_View_BtnContainer} style={styles.buttons}>
          <ZudButton
            testID={TEST_IDS.TrialModal_EkButtonRedeemNow}
            size="sm"
            fullWidth
            label="Collect your free wash!"
            onPress={collect}
          />
          <ZudButton
            testID={TEST_IDS.TrialModal_EkButtonSaveForLater}
            buttonType="outlined"
            colorType="primary"
            size="sm"
            fullWidth
            label="Save for later"
            onPress={close}
          />
        </View>
      </View>
    </EkModal>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingHorizontal: 14 },
  centered: { textAlign: 'center' },
  buttons: { width: '100%', gap: 12 },
});
