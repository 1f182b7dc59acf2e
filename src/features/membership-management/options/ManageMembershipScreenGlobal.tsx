import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkChevronRight, EkText, getReadableColorKey, PressableButton } from '@/ui';
import type { ManageMembershipOption } from './ManageMembershipOption';

interface ManageMembershipScreenGlobalProps {
  renderSelectedAccountBar: () => ReactNode;
  manageMembershipOptions: ManageMembershipOption[];
  renderSupportMenu: () => ReactNode;
}

/** All about a membership, row by row. */
export function ManageMembershipScreenGlobal({
  renderSelectedAccountBar,
  manageMembershipOptions,
  renderSupportMenu,
}: ManageMembershipScreenGlobalProps) {
  const { colors } = useZudTheme();
  return (
    <>
      {renderSelectedAccountBar()}
      <ScrollView style={[styles.list, { borderColor: colors.grayLight }]}>
        {manageMembershipOptions.map(option => (
          <OptionRow key={option.id} option={option} />
        ))}
      </ScrollView>
      {renderSupportMenu()}
    </>
  );
}

function OptionRow({ option: { label, rightContent, action, disabled = false } }: { option: ManageMembershipOption }) {
  const { colors } = useZudTheme();
  const canBePressed = action !== undefined && !disabled;
  const look = [styles.row, { backgroundColor: colors.white, borderColor: colors.grayLight }];
  const content = (
    <>
      <EkText.Medium
        testID={TEST_IDS.ManageMembershipScreen_EkText}
        size={16}
        style={[styles.label, { color: colors[getReadableColorKey(colors, 'primaryLight', 'primary')] }]}
      >
        {label}
      </EkText.Medium>
      {!!rightContent && (
        <View testID={TEST_IDS.ManageMembershipScreen_View} style={styles.right}>
          {rightContent}
        </View>
      )}
      {canBePressed && (
        <EkChevronRight
          testID={TEST_IDS.ManageMembershipScreen_EkChevronRight}
          size={24}
          color={colors.accent}
          style={[styles.chevron, !rightContent && styles.atTheEdge]}
        />
      )}
    </>
  );

  // What can never be pressed is no button to screen readers.
  if (!action) return <View style={look}>{content}</View>;
  return (
    <PressableButton
      testID={TEST_IDS.ManageMembershipScreen_Pressable}
      disabled={disabled}
      onPress={action}
      style={({ pressed }) => [look, pressed && { backgroundColor: colors.grayLight }]}
    >
      {content}
    </PressableButton>
  );
}

const styles = StyleSheet.create({
  list: { borderTopWidth: 1 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
  },
  label: { flexShrink: 1 },
  right: { flexShrink: 1, marginLeft: 'auto' },
  atTheEdge: { marginLeft: 'auto' },
  chevron: { width: 24, height: 24 },
});
