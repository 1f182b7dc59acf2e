import { View } from 'react-native';
import { EBrandingImage } from '@/common';
import { type ActionCompleteOptions, TEST_IDS } from '@/core';
import { ZudButtonWide } from '@/ui/buttons/ZudButtonWide';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkBrandImage } from '@/ui/primitives/EkBrandImage';
import { EkTitle } from '@/ui/text/EkTitle';
import { EkModal } from './EkModal';
import { EkTransparentLoadingModal } from './EkTransparentLoadingModal';
import { useTimeout } from './useTimeout';

type ActionCompleteModalProps = ActionCompleteOptions & { visible: boolean; testID?: string };

/** Waits for an action, then tells how it went. */
export function ActionCompleteModal({
  visible,
  submitting = false,
  error,
  successAction,
  errorAction,
  defaultErrorText,
  successTextTitle,
  successTextButton,
  successActionTimeout,
  testID = TEST_IDS.ActionCompleteModal_EkModal,
}: ActionCompleteModalProps) {
  // Only a success may go on by itself.
  const isSuccess = visible && !submitting && !error;
  useTimeout(successAction, isSuccess ? successActionTimeout : undefined);

  const { height } = useGetDeviceType();

  return (
    <>
      <EkTransparentLoadingModal visible={visible && submitting} />
      <EkModal
        testID={testID}
        visible={visible && !submitting}
        accessibilityLabel={error ? error.message || defaultErrorText : successTextTitle}
        modalStyles={{ padding: 20, width: '80%', borderRadius: 3 }}
      >
        <View
          testID={TEST_IDS.ActionCompleteModal_View}
          style={{ justifyContent: 'space-evenly', alignItems: 'center', marginBottom: 10 }}
        >
          {error ? (
            <>
              <Icon
                testID={TEST_IDS.ActionCompleteModal_MaterialCommunityIcon_Error}
                name="alert-circle-outline"
                size={50}
                iconColor="red"
              />
              <EkTitle
                testID={TEST_IDS.ActionCompleteModal_EkTitle_Error}
                style={{ textAlign: 'center', marginBottom: 16 }}
              >
                {error.message || defaultErrorText}
              </EkTitle>
              <ZudButtonWide
                testID={TEST_IDS.ActionCompleteModal_EkButton_Back}
                buttonType="filled"
                colorType="primary"
                size="sm"
                label="Back"
                onPress={errorAction}
              />
            </>
          ) : (
            <>
              {/* Leaves room for what stands below it, also on a low window. */}
              <View style={{ width: '100%', maxWidth: 0.45 * height }}>
                <EkBrandImage brandImage={EBrandingImage.MembershipPurchaseComplete} />
              </View>
              <EkTitle testID={TEST_IDS.ActionCompleteModal_EkTitle} style={{ textAlign: 'center', marginBottom: 10 }}>
                {successTextTitle}
              </EkTitle>
              <ZudButtonWide
                testID={TEST_IDS.ActionCompleteModal_EkButton_Success}
                buttonType="filled"
                colorType="accent"
                size="sm"
                label={successTextButton}
                onPress={successAction}
              />
            </>
          )}
        </View>
      </EkModal>
    </>
  );
}
