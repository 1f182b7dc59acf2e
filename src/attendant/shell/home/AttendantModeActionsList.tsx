import { StyleSheet, View } from 'react-native';
import { useGetDeviceType, ZudSkeleton, ZudTileIcon, ZudTileLabel, ZudTilePressable } from '@/ui';
import type { HomeTile } from './useHomeTiles';

interface AttendantModeActionsListProps {
  items: HomeTile[];
  actionsLoading: boolean;
}

/** Until it's known which tiles there are, none can be pressed: they would move under the finger. */
export function AttendantModeActionsList({ items, actionsLoading }: AttendantModeActionsListProps) {
  const height = useGetDeviceType().isTablet ? 212 : 176;

  return (
    <View style={styles.grid}>
      {items.map(({ label, icon, action }) => (
        // Tenants may give two tiles the same label.
        <View key={icon} style={styles.cell}>
          {actionsLoading ? (
            <ZudSkeleton height={height} />
          ) : (
            <ZudTilePressable action={action}>
              <View style={[styles.tile, { minHeight: height }]}>
                <ZudTileIcon icon={icon} size="md" />
                <ZudTileLabel label={label} size="small" />
              </View>
            </ZudTilePressable>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  cell: { width: '50%', padding: 8 },
  // The label has room for two lines. With more, or larger ones, the tile grows, and its neighbour with it.
  tile: { width: '100%', flexGrow: 1, paddingTop: 24, alignItems: 'center', justifyContent: 'center' },
});
