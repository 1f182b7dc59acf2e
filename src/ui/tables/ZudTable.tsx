import { Fragment, type ReactNode } from 'react';
import { TEST_IDS } from '@/core';
import { ZudCard } from '@/ui/cards/ZudCard';
import { ZudLoadingIndicator } from '@/ui/images/ZudLoadingIndicator';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { useHasLargeText } from '@/ui/text/useHasLargeText';
import { ZudText } from '@/ui/text/ZudText';
import { type ColumnTotal, getColumnTotal } from './getColumnTotal';

export type ZudTableColumn<Row> = {
  /** No two columns of a table have the same. */
  header: string;
  renderData: (row: Row) => ReactNode;
  /** Share of the table's width. */
  flex?: number;
  align?: 'flex-start' | 'center' | 'flex-end';
  /** The first column has none: there stands the label of the totals. */
  totalConfig?: ColumnTotal<Row> & { renderTotal?: (total: number) => ReactNode };
};

type ZudTableProps<Row> = {
  data: Row[];
  columns: ZudTableColumn<Row>[];
  keyExtractor: (row: Row) => string;
  header?: TableTitleProps;
  loading?: boolean;
  emptyMessage?: string;
  hideTotals?: boolean;
  totalsLabel?: string;
};

export function ZudTable<Row>({
  data,
  columns,
  keyExtractor,
  header,
  loading = false,
  emptyMessage = 'No data',
  hideTotals = false,
  totalsLabel = 'TOTAL',
}: ZudTableProps<Row>) {
  const { isMobile } = useGetDeviceType();
  // Five columns of numbers have room on a phone only close together.
  const isDense = isMobile && columns.length > 3;
  // With larger text they have none: each row then names its columns, one below the other.
  const isStacked = useHasLargeText() && isDense;
  const renderLine = (testID: string, renderCell: RenderCell<Row>) =>
    isStacked ? (
      <StackedLine testID={testID} columns={columns} renderCell={renderCell} />
    ) : (
      <ZudContainer testID={testID} flexDirection="row" alignItems="center" paddingHorizontal={isDense ? 2 : 0}>
        {columns.map((column, index) => (
          <ZudContainer
            key={column.header}
            flex={column.flex ?? 1}
            alignItems={column.align ?? 'flex-start'}
            paddingVertical={4}
            paddingHorizontal={isDense ? 0.5 : 4}
          >
            {renderCell(column, index)}
          </ZudContainer>
        ))}
      </ZudContainer>
    );

  return (
    <ZudCard>
      {header && <TableTitle {...header} />}
      {!isStacked && (
        <>
          {renderLine(TEST_IDS.ZudTable_ZudContainer_Header, column => (
            <CellText>{column.header}</CellText>
          ))}
          <ZudDivider />
        </>
      )}
      {loading && (
        <ZudContainer testID={TEST_IDS.ZudTable_ZudContainer_Activity} alignItems="center" padding={4}>
          <ZudLoadingIndicator />
        </ZudContainer>
      )}
      {!loading && !data.length && (
        <ZudContainer testID={TEST_IDS.ZudTable_ZudContainer_Message} alignItems="center" padding={4}>
          <ZudText.BodyMd color="black" align="center">
            {emptyMessage}
          </ZudText.BodyMd>
        </ZudContainer>
      )}
      {!loading &&
        data.map((row, index) => (
          <Fragment key={keyExtractor(row)}>
            {index > 0 && <ZudDivider />}
            {renderLine(TEST_IDS.ZudTable_ZudContainer_Data, column => column.renderData(row))}
          </Fragment>
        ))}
      {!loading && data.length > 0 && !hideTotals && (
        <>
          <ZudDivider />
          {renderLine(TEST_IDS.ZudTable_ZudContainer_TotalsRow, ({ totalConfig }, index) => {
            if (index === 0) {
              return <CellText>{totalsLabel}</CellText>;
            }
            if (!totalConfig) {
              return null;
            }
            const total = getColumnTotal(totalConfig, data);
            return totalConfig.renderTotal ? totalConfig.renderTotal(total) : <CellText>{total}</CellText>;
          })}
        </>
      )}
    </ZudCard>
  );
}

type RenderCell<Row> = (column: ZudTableColumn<Row>, index: number) => ReactNode;

type StackedLineProps<Row> = { testID: string; columns: ZudTableColumn<Row>[]; renderCell: RenderCell<Row> };

function StackedLine<Row>({ testID, columns, renderCell }: StackedLineProps<Row>) {
  return (
    <ZudContainer testID={testID} padding={4} gap={1}>
      {columns.map((column, index) => (
        <ZudContainer
          key={column.header}
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap={4}
        >
          <CellText>{column.header}</CellText>
          {renderCell(column, index)}
        </ZudContainer>
      ))}
    </ZudContainer>
  );
}

type TableTitleProps = {
  title: string;
  colorType?: 'primary' | 'default';
  align?: 'flex-start' | 'center' | 'flex-end';
};

function TableTitle({ title, colorType, align = 'center' }: TableTitleProps) {
  const isPrimary = colorType === 'primary';
  return (
    <ZudContainer
      testID={TEST_IDS.ZudTable_ZudContainer_Title}
      backgroundColor={isPrimary ? 'primaryBackground' : 'gray300'}
      alignItems={align}
      paddingVertical={3}
      paddingHorizontal={4}
    >
      <ZudText.H6
        accessibilityRole="header"
        fontWeight="bold"
        align="center"
        textTransform="uppercase"
        color={isPrimary ? 'primary' : 'black'}
      >
        {title}
      </ZudText.H6>
    </ZudContainer>
  );
}

function CellText({ children }: { children: ReactNode }) {
  return (
    <ZudText.BodyXsm fontWeight="bold" color="black">
      {children}
    </ZudText.BodyXsm>
  );
}
