import { toDisplayDate, toDollars } from '@/common';
import { ZudContainer, ZudDivider, ZudIcon, ZudText, ZudTouchableOverlay } from '@/ui';

type GiftCardTransactionItemProps = {
  icon: string;
  title: string;
  date: string;
  /** In cents. */
  amount: number;
  /** Leads to what is behind it, if there is anything. */
  onPress?: () => unknown;
};

export function GiftCardTransactionItem({ onPress, ...row }: GiftCardTransactionItemProps) {
  return (
    <>
      {onPress ? (
        <ZudTouchableOverlay onPress={onPress}>
          <Row {...row} isPressable />
        </ZudTouchableOverlay>
      ) : (
        <Row {...row} />
      )}
      <ZudDivider />
    </>
  );
}

type RowProps = Omit<GiftCardTransactionItemProps, 'onPress'> & { isPressable?: boolean };

function Row({ icon, title, date, amount, isPressable }: RowProps) {
  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={3} padding={4}>
      <ZudIcon icon={icon} size="sm" color="primaryDark" />
      <ZudContainer flex={1}>
        <ZudText.BodyMd color="black">{title}</ZudText.BodyMd>
      </ZudContainer>
      <ZudContainer alignItems="flex-end">
        <ZudText.BodySm color="info">{toDisplayDate(date)}</ZudText.BodySm>
        <ZudText.BodyMd fontWeight="bold" color="primaryDark">
          {toDollars(amount)}
        </ZudText.BodyMd>
      </ZudContainer>
      {isPressable && <ZudIcon icon="chevron-right" size="sm" color="primaryDark" />}
    </ZudContainer>
  );
}
