import { StyleSheet } from 'react-native';

/** Styles of a card whose content stands on an image of those proportions, width to height. */
export function useZudCardWithBackgroundStyles(aspectRatio?: number) {
  return { ...styles, backgroundImage: { width: '100%', aspectRatio: aspectRatio || 2 } as const };
}

const styles = StyleSheet.create({
  cardContainer: { width: '100%', borderRadius: 8, overflow: 'hidden' },
  contentContainer: { flex: 1 },
});
