import { Image } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText, useZudThemeContext } from '@/core';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { EkText } from '@/ui/text/EkText';
import { EkTitle } from '@/ui/text/EkTitle';
import { EkModal } from './EkModal';

/** Tells that a new vehicle can join a garage or get one of its own. */
export function EkGarageGrowingInfoModal({
  visible,
  onDismiss,
  testID = TEST_IDS.GarageGrowingModal_EkModal,
}: {
  visible: boolean;
  onDismiss: () => void;
  testID?: string;
}) {
  const text = useConfigurableText();
  const { images, zudTheme } = useZudThemeContext();
  const { height } = useGetDeviceType();
  const { uri } = images.GarageExpandingModal;
  const subHeader = text(
    EConfigurableText.GarageGrowingSubHeader,
    'Add your vehicle to an existing garge or add a new garage.',
    'mayBeEmpty',
  );
  const info = text(EConfigurableText.GarageGrowingInfo);

  return (
    <EkModal
      testID={testID}
      visible={visible}
      onDismiss={onDismiss}
      onClose={onDismiss}
      closeButtonProps={{ iconColor: zudTheme.colors.accent }}
      modalStyles={{ height: 500, paddingVertical: 40, paddingHorizontal: '8%' }}
    >
      <EkTitle
        testID={TEST_IDS.GarageGrowingModal_EkTitle_Header}
        accessibilityRole="header"
        size={30}
        style={{ marginBottom: 20, textAlign: 'center', color: zudTheme.colors.primary }}
      >
        {text(EConfigurableText.GarageGrowingHeader, "You're garage is growing!", (subHeader || info) && 'mayBeEmpty')}
      </EkTitle>
      <EkText testID={TEST_IDS.GarageGrowingModal_EkText_Subheader} size={16} style={{ textAlign: 'center' }}>
        {subHeader}
      </EkText>
      {uri ? (
        <Image
          testID={TEST_IDS.GarageGrowingModal_Image}
          source={{ uri }}
          resizeMode="contain"
          style={{ width: '100%', height: height / 4, marginVertical: 20 }}
        />
      ) : null}
      <EkText
        testID={TEST_IDS.GarageGrowingModal_EkText_Info}
        size={14}
        style={{ marginBottom: 10, textAlign: 'center' }}
      >
        {info}
      </EkText>
    </EkModal>
  );
}
