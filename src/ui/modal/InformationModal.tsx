import { type PropsWithChildren, useState } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkTitle } from '@/ui/text/EkTitle';
import { EkModal } from './EkModal';

type InformationModalProps = PropsWithChildren<{
  visible: boolean;
  image?: ImageSourcePropType;
  titleText?: string;
  bodyText?: string;
  onClose?: () => void;
  testID?: string;
}>;

export function InformationModal({
  visible,
  image,
  titleText,
  bodyText,
  onClose,
  testID,
  children,
}: InformationModalProps) {
  const { colors } = useZudTheme();
  const [isClosed, setIsClosed] = useState(false);
  // The button closes the dialog even when its owner leaves `visible` on. It opens again when that is set anew.
  if (isClosed && !visible) {
    setIsClosed(false);
  }
  const title = { textAlign: 'center', color: colors.primary } as const;

  return (
    <EkModal
      testID={testID}
      visible={visible && !isClosed}
      accessibilityLabel={titleText || bodyText}
      onClose={() => {
        setIsClosed(true);
        onClose?.();
      }}
      modalStyles={{ borderRadius: 10, paddingHorizontal: 0 }}
    >
      <View testID={TEST_IDS.InformationModal_View_Ancestor} style={{ width: '100%', alignItems: 'center' }}>
        {!!titleText && (
          <EkTitle testID={TEST_IDS.InformationModal_EkTitle} style={[title, { marginHorizontal: 34 }]} role="heading">
            {titleText}
          </EkTitle>
        )}
        <View
          testID={TEST_IDS.InformationModal_View_ImgContainer}
          style={{ width: '100%', marginVertical: 10, paddingHorizontal: 20 }}
        >
          {image && (
            <Image
              testID={TEST_IDS.InformationModal_Image}
              source={image}
              resizeMode="contain"
              style={{ width: '100%', height: 250 }}
            />
          )}
        </View>
        <View testID={TEST_IDS.InformationModal_View_TxtContainer} style={{ width: '90%' }}>
          {!!bodyText && (
            <EkTitle testID={TEST_IDS.InformationModal_EkTitle_Body} style={title}>
              {bodyText}
            </EkTitle>
          )}
        </View>
        {children}
      </View>
    </EkModal>
  );
}
