import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useOnChange } from '@/core';
import { EkRichText, Icon, ZudContainer, ZudModal, ZudText } from '@/ui';
import { useGenerateAttendantPin } from './useGenerateAttendantPin';

const USUAL_LENGTH = 6;

/** Gives a staff member who has no PIN their own, which is shown this once. */
export function YourAttendantPinModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const { pin, loading, generatePin } = useGenerateAttendantPin();
  const text = useConfigurableText();

  useOnChange(() => {
    if (visible && !pin) generatePin();
  }, [visible]);

  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      width="medium"
      header={{ titleText: text(EConfigurableText.AttendantPinModalTitle, 'Your Attendant PIN'), onClose }}
      padding={4}
      gap={4}
      actionsConfig={{
        actions: [
          // The server may have made one, but nobody has read it.
          ...(pin || loading
            ? []
            : [{ label: 'Try Again', mode: 'secondary-action-outlined' as const, onPress: generatePin }]),
          {
            label: text(EConfigurableText.AttendantPinModalButton, 'Got it'),
            mode: 'principal-action',
            disabled: loading,
            onPress: onClose,
          },
        ],
      }}
    >
      <ZudContainer testID={TEST_IDS.YourAttendantPinModal_ZudContainer_BodyText} alignItems="center">
        <ZudText.BodyMd color="grayDark" align="center">
          {text(
            EConfigurableText.AttendantPinModalText,
            'Here is your generated [PINLength]-digit Attendant PIN for quick access',
          ).replace('[PINLength]', String(pin?.length ?? USUAL_LENGTH))}
        </ZudText.BodyMd>
      </ZudContainer>
      <ZudContainer
        testID={TEST_IDS.YourAttendantPinModal_ZudContainer_GeneratingAncestor}
        alignItems="center"
        padding={4}
        borderRadius="md"
        borderColor="blueBorder"
        backgroundColor="blueBackground"
      >
        <ZudContainer
          testID={TEST_IDS.YourAttendantPinModal_ZudContainer_GeneratingParent}
          accessibilityLiveRegion="polite"
        >
          {loading ? (
            <ZudText.BodyMd color="blueText">Generating...</ZudText.BodyMd>
          ) : (
            <ZudText.H4 color="blueText" fontWeight="bold">
              {pin ?? '------'}
            </ZudText.H4>
          )}
        </ZudContainer>
      </ZudContainer>
      <ZudContainer flexDirection="row" gap={3} padding={4} borderRadius="md" backgroundColor="warningLight">
        <Icon testID={TEST_IDS.YourAttendantPinModal_ZudContainer_Icon} name="alert" size={24} />
        <ZudContainer testID={TEST_IDS.YourAttendantPinModal_ZudContainer_RichTxt} flex={1}>
          <EkRichText
            html={text(
              EConfigurableText.AttendantPinModalPrivacy,
              '<b>Keep this PIN private </b><br> Do not share this PIN with anyone. You can manage your PIN in User Settings of the app.',
            )}
          />
        </ZudContainer>
      </ZudContainer>
    </ZudModal>
  );
}
