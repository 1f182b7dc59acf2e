import type { ReactNode } from 'react';
import type { PriceRowProps } from './PriceRow';
import { PriceRowButton, type PriceRowButtonProps } from './PriceRowButton';

/** Where an adjustment stands, and whether it can be touched at the moment. */
export type AdjustmentPlace = {
  /** While the invoice loads or changes. */
  loading: boolean;
  testID?: string;
  /** Whether it stands by itself, and not in a card with others. */
  soloButton?: boolean;
};

type AddRemoveButtonProps = AdjustmentPlace &
  Pick<PriceRowButtonProps, 'iconLeft' | 'label' | 'onPress'> & {
    /** Given once something is applied: the row that says so and takes it off again. */
    renderRow?:
      | ((look: Pick<PriceRowProps, 'colorType' | 'isCard' | 'loading' | 'testID'>) => ReactNode)
      | false
      | null;
  };

/** What the customer can put on an invoice: the button that does it, and then its row. */
export function AddRemoveButton({ renderRow, loading, testID, soloButton = false, ...button }: AddRemoveButtonProps) {
  const look = { testID, loading, colorType: 'primary' } as const;
  return renderRow ? (
    renderRow({ ...look, isCard: soloButton })
  ) : (
    <PriceRowButton {...look} {...button} soloButton={soloButton} disabled={loading} />
  );
}
