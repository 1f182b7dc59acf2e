import { StyleSheet, View } from 'react-native';
import {
  getZudFontColor,
  ZudCard,
  type ZudColorType,
  ZudContainer,
  ZudIconButton,
  ZudLoadingIndicator,
  ZudText,
} from '@/ui';

export type PriceRowProps = {
  leftText: string;
  rightText: string;
  bold?: boolean;
  /** While the row is put on or taken off. */
  loading?: boolean;
  /** Puts a cross at the end of the row. */
  removeRow?: () => unknown;
  colorType?: ZudColorType;
  /** Frames the row as a card of its own. */
  isCard?: boolean;
  testID?: string;
};

/** What has been applied to an invoice, and its amount. */
export function PriceRow({ isCard, ...row }: PriceRowProps) {
  if (!isCard) return <Row {...row} />;
  return (
    <ZudCard borderRadius="md" paddingVertical={3} paddingLeft={16} paddingRight={row.removeRow ? 4 : 16}>
      <Row {...row} />
    </ZudCard>
  );
}

function Row({
  leftText,
  rightText,
  bold,
  loading,
  removeRow,
  colorType = 'accent',
  testID,
}: Omit<PriceRowProps, 'isCard'>) {
  const text = {
    // The accent may be too light for a text.
    color: colorType === 'accent' ? 'accentText' : getZudFontColor(colorType, 'medium'),
    fontWeight: bold ? 'bold' : 'normal',
  } as const;

  return (
    <View testID={testID} style={styles.row}>
      {loading ? (
        <ZudLoadingIndicator size="sm" />
      ) : (
        <>
          <ZudText.BodySm {...text} style={{ flexShrink: 1 }}>
            {leftText}
          </ZudText.BodySm>
          <ZudContainer flexDirection="row" alignItems="center">
            <ZudText.BodySm {...text}>{rightText}</ZudText.BodySm>
            {removeRow && (
              <ZudIconButton
                icon="close"
                buttonType="text"
                size="sm"
                colorType={colorType}
                accessibilityLabel={`Remove ${leftText}`}
                onPress={removeRow}
              />
            )}
          </ZudContainer>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    // The height of the cross, also while there is none: nothing below the row moves when it changes.
    minHeight: 42,
  },
});
