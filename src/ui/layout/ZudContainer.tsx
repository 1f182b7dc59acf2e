import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { TEST_IDS } from '@/core';
import { useZudContainerStyles, type ZudContainerStyleProps } from './useZudContainerStyles';

export type ZudContainerProps = PropsWithChildren<
  ZudContainerStyleProps &
    Pick<ViewProps, 'testID' | 'accessibilityLabel' | 'accessibilityRole' | 'accessibilityLiveRegion'> & {
      columnsConfig?: ColumnsConfig;
    }
>;

type ColumnsConfig = {
  numColumns?: number;
  /** Keeps the children of a short last row as narrow as the columns above them. */
  forceRespectColumns?: boolean;
};

export function ZudContainer({ children, columnsConfig, ...props }: ZudContainerProps) {
  const styles = useZudContainerStyles(props);
  return (
    <View
      testID={props.testID}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityRole={props.accessibilityRole}
      accessibilityLiveRegion={props.accessibilityLiveRegion}
      style={styles.container}
    >
      {columnsConfig?.numColumns ? (
        <Columns {...columnsConfig} numColumns={columnsConfig.numColumns} gap={props.gap}>
          {children}
        </Columns>
      ) : (
        children
      )}
    </View>
  );
}

type ColumnsProps = PropsWithChildren<ColumnsConfig & { numColumns: number; gap?: number }>;

function Columns({ children, numColumns, forceRespectColumns, gap }: ColumnsProps) {
  const cells: ReactNode[] = Children.toArray(children);
  while (forceRespectColumns && cells.length % numColumns) {
    cells.push(null);
  }
  const rows = Array.from({ length: Math.ceil(cells.length / numColumns) }, (_, row) =>
    cells.slice(row * numColumns, (row + 1) * numColumns),
  );

  return rows.map((row, index) => (
    <ZudContainer key={keyOf(row[0], index)} flexDirection="row" gap={gap} testID={TEST_IDS.ZudContainer_Outer}>
      {row.map((cell, column) => (
        <ZudContainer key={keyOf(cell, column)} flex={1} testID={TEST_IDS.ZudContainer_Inner}>
          {cell}
        </ZudContainer>
      ))}
    </ZudContainer>
  ));
}

const keyOf = (cell: ReactNode, index: number) => (isValidElement(cell) ? cell.key : index);
