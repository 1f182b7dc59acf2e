import { type PropsWithChildren, type ReactNode, use, useState } from 'react';
import { Image, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';
import { EkModal } from './EkModal';
import { SupportEntryContext } from './SupportEntryContext';

type EkErrorModalProps = PropsWithChildren<{
  visible: boolean;
  headerText?: string;
  message?: ReactNode;
  /** Takes the place of the tenant's own picture. */
  customErrorIcon?: string;
  onDismiss?: () => void;
  onClose?: () => void;
  testID?: string;
  accessibilityLabel?: string;
}>;

export function EkErrorModal({
  visible,
  headerText,
  message,
  customErrorIcon,
  onDismiss,
  onClose = onDismiss,
  children,
  testID = TEST_IDS.ErrorModal_EkModal,
  accessibilityLabel,
}: EkErrorModalProps) {
  const { colors } = useZudTheme();
  const SupportEntry = use(SupportEntryContext);
  const title = headerText || 'Oh, no! Something went wrong!';

  return (
    <EkModal
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? title}
      visible={visible}
      onDismiss={onDismiss}
      onClose={onDismiss}
      closeButtonProps={{ iconColor: colors.error }}
      modalStyles={{ paddingBottom: 20, paddingHorizontal: '5%', borderTopWidth: 4, borderColor: colors.error }}
    >
      <ErrorPicture icon={customErrorIcon} />
      <EkText.Bold
        testID={TEST_IDS.ErrorModal_EkTextBold_OhNo}
        size={20}
        role="heading"
        style={{ textAlign: 'center', color: colors.errorText, paddingBottom: 20 }}
      >
        {title}
      </EkText.Bold>
      {typeof message === 'string' ? (
        <EkText testID={TEST_IDS.ErrorModal_EkText_Message} size={15} style={{ textAlign: 'center', marginBottom: 10 }}>
          {message}
        </EkText>
      ) : (
        message
      )}
      {children}
      {SupportEntry && <SupportEntry testID={TEST_IDS.ErrorModal_NeedAssistanceComponent} closeOpenModal={onClose} />}
    </EkModal>
  );
}

function ErrorPicture({ icon }: { icon?: string }) {
  const [isMissing, setIsMissing] = useState(false);
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const { height } = useGetDeviceType();
  const { uri } = images[EBrandingImage.Error];
  const place = { width: '100%', height: 0.2 * height, marginTop: 20 } as const;

  // Without a connection the tenant's picture doesn't come.
  const iconName = icon ?? (isMissing ? 'alert-circle' : undefined);
  if (iconName) {
    return (
      <View style={[place, { alignItems: 'center', justifyContent: 'center' }]}>
        <Icon
          testID={TEST_IDS.ErrorModal_MaterialCommunityIcons}
          name={iconName}
          size={Math.min(150, place.height)}
          iconColor={colors.error}
        />
      </View>
    );
  }
  return uri ? (
    <Image
      testID={TEST_IDS.ErrorModal_Image}
      source={{ uri }}
      resizeMode="contain"
      style={place}
      onError={() => setIsMissing(true)}
    />
  ) : null;
}
