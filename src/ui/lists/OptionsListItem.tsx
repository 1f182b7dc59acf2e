import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkChevronRight } from '@/ui/primitives/EkChevrons';
import { EkTouchablePrimary } from '@/ui/primitives/EkTouchables';
import { EkText } from '@/ui/text/EkText';
import { OptionsListItemIcon } from './OptionsListItemIcon';
import { type OptionStyles, useOptionsListItemStyles } from './useOptionsListItemStyles';

export type OptionsListOption = OptionStyles & {
  label: string;
  action?: () => void;
  /** On by default. */
  active?: boolean;
  iconLeft?: string;
  /** Left out: a chevron. Set to no value: nothing. */
  iconRight?: string | null;
  additionalContent?: ReactNode;
  /** Lies over the row: inside the row's own button no screen reader would find it. */
  sideButton?: ReactNode;
};

type OptionsListItemProps = OptionStyles & { option: OptionsListOption; lastItem?: boolean; testID?: string };

export function OptionsListItem(props: OptionsListItemProps) {
  const { option } = props;
  const { label, action, active = true, iconLeft, additionalContent, sideButton } = option;
  const testID = props.testID ?? `${TEST_IDS.OptionsList_OptionsListItem}_${label}`;
  const styles = useOptionsListItemStyles(props);

  const row = (
    <EkTouchablePrimary testID={testID} disabled={!active} onPress={action} style={styles.pressable}>
      <View testID={TEST_IDS.OptionsListItem_View} style={styles.row}>
        {iconLeft && <OptionsListItemIcon icon={iconLeft} active={active} style={{ marginRight: 10 }} />}
        <EkText testID={TEST_IDS.OptionsListItem_EkText} style={styles.label}>
          {label}
        </EkText>
        {additionalContent && (
          <View style={{ flexShrink: 1, marginLeft: 'auto', marginRight: 20 }}>{additionalContent}</View>
        )}
        <RightIcon option={option} active={active} />
      </View>
    </EkTouchablePrimary>
  );
  if (!sideButton) return row;

  return (
    <View style={{ justifyContent: 'center' }}>
      {row}
      <View style={{ position: 'absolute', right: 60 }}>{sideButton}</View>
    </View>
  );
}

function RightIcon({ option, active }: { option: OptionsListOption; active: boolean }) {
  const { colors } = useZudTheme();
  const atTheEdge = { marginLeft: option.additionalContent ? 0 : 'auto' } as const;
  return 'iconRight' in option ? (
    <OptionsListItemIcon icon={option.iconRight} active={active} style={[atTheEdge, { marginRight: 10 }]} />
  ) : (
    // No taller than the other icons: rows would change their height, and those below them their place.
    <EkChevronRight style={[atTheEdge, { height: 22 }]} color={colors[active ? 'accentText' : 'gray']} />
  );
}
