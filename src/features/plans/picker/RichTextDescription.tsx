import type { CustomBlockRenderer } from '@native-html/render';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkRichText, Icon } from '@/ui';

/** What a plan brings. Each item of a list is ticked off. */
export function RichTextDescription({ html }: { html: string }) {
  const { colors } = useZudTheme();
  return (
    <EkRichText
      testID={TEST_IDS.ProductCard_RichTextDescription}
      html={html}
      color={colors.grayDark}
      renderers={RENDERERS}
    />
  );
}

const List: CustomBlockRenderer = ({ TNodeChildrenRenderer, tnode }) => (
  <View style={styles.list}>
    <TNodeChildrenRenderer tnode={tnode} />
  </View>
);

const ListItem: CustomBlockRenderer = ({ TNodeChildrenRenderer, tnode }) => (
  <View style={styles.item}>
    <Icon name="check" />
    <View style={styles.itemText}>
      <TNodeChildrenRenderer tnode={tnode} />
    </View>
  </View>
);

const LineBreak: CustomBlockRenderer = () => <View style={styles.lineBreak} />;

const RENDERERS = { ul: List, ol: List, li: ListItem, br: LineBreak };

const styles = StyleSheet.create({
  list: { width: '100%', alignItems: 'flex-start' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  itemText: { flexShrink: 1 },
  lineBreak: { width: '100%', height: 12 },
});
