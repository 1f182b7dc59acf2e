import { TEST_IDS, useZudTheme } from '@/core';
import { Icon } from '@/ui';

/** Stands at the top of a modal that has no good news about a wash. */
export function RwModalIcon({ name }: { name: string }) {
  const { colors } = useZudTheme();
  return (
    <Icon
      testID={TEST_IDS.RwModalIcon_Icon}
      name={name}
      size={84}
      iconColor={colors.error}
      style={{ alignSelf: 'center', marginVertical: 20 }}
    />
  );
}
