import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui/icons/Icon';
import { getSpacing } from '@/ui/layout/getSpacing';
import { ZudSpacer } from '@/ui/layout/ZudSpacer';
import { ZudText } from '@/ui/text/ZudText';

export type ZudModalHeaderProps = {
  titleText?: string;
  onClose?: () => void;
  onGoBack?: () => void;
  /** What the row is called, and the part of it that holds the title. */
  accessibilityLabels?: { row: string; title: string };
};

export function ZudModalHeader({ titleText, onClose, onGoBack, accessibilityLabels }: ZudModalHeaderProps) {
  const { colors } = useZudTheme();
  return (
    <View
      testID={TEST_IDS.ZudModalHeader_View}
      {...nameGroup(accessibilityLabels?.row)}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        padding: getSpacing(3),
        borderBottomWidth: 1,
        borderColor: colors.grayLight,
      }}
    >
      {onGoBack ? (
        <HeaderButton icon="chevron-left" size={22} label="Go back" onPress={onGoBack} />
      ) : (
        <ZudSpacer width={32} />
      )}
      <View {...nameGroup(accessibilityLabels?.title)} style={{ flex: 1 }}>
        <ZudText.BodyMd fontWeight="bold" color="text" align="center" role="heading" maxFontSizeMultiplier={1.5}>
          {titleText}
        </ZudText.BodyMd>
      </View>
      {onClose ? <HeaderButton icon="close" size={20} label="Close" onPress={onClose} /> : <ZudSpacer width={30} />}
    </View>
  );
}

const nameGroup = (label?: string) => label && ({ role: 'group', accessibilityLabel: label } as const);

type HeaderButtonProps = { icon: string; size: number; label: string; onPress: () => void };

function HeaderButton({ icon, size, label, onPress }: HeaderButtonProps) {
  return <Icon name={icon} size={size} accessibilityLabel={label} onPress={onPress} style={{ padding: 5 }} />;
}
