import { Fragment } from 'react';
import { ZudContainer, type ZudContainerProps } from '@/ui/layout/ZudContainer';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { ZudLabelValue, type ZudLabelValueDetail } from './ZudLabelValue';

type ZudLabelValueListProps = Omit<ZudContainerProps, 'children'> & {
  /** No two of them have the same label. */
  details: ZudLabelValueDetail[];
  divider?: boolean;
};

/** Facts to read; `columnsConfig` sets them side by side. */
export function ZudLabelValueList({ details, divider = false, ...container }: ZudLabelValueListProps) {
  return (
    <ZudContainer {...container}>
      {details.map((detail, index) => (
        <Fragment key={detail.label}>
          <ZudLabelValue {...detail} />
          {divider && index < details.length - 1 && <ZudDivider />}
        </Fragment>
      ))}
    </ZudContainer>
  );
}
