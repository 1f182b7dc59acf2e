import { ZudContainer, ZudIcon, ZudText } from '@/ui';

/** Stands in place of a list that has nothing to show. */
export function PromotionsPlaceholder({ title, message }: { title: string; message: string }) {
  return (
    <ZudContainer flex={1} alignItems="center" justifyContent="center" paddingVertical={16} gap={2}>
      <ZudIcon icon="alert-circle" size="lg" color="primary" />
      <ZudText.CaptionXl color="black">{title}</ZudText.CaptionXl>
      <ZudText.BodySm color="grayDark" align="center">
        {message}
      </ZudText.BodySm>
    </ZudContainer>
  );
}
