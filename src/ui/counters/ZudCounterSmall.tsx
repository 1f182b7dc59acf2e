import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { CounterButton } from './CounterButton';
import { CounterValue } from './CounterValue';
import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';

export function ZudCounterSmall(props: ZudCounterLayoutProps) {
  const { largeIncrementAmount } = props;

  return (
    <ZudContainer flexDirection="row" alignItems="center" gap={1}>
      {largeIncrementAmount ? <CounterButton {...props} buttonType="text" step={-largeIncrementAmount} /> : null}
      <ZudContainer
        flexShrink={1}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap={1}
        padding={2}
        backgroundColor="white"
        borderRadius="sm"
        borderWidth={1}
        borderColor="borderGray"
      >
        <CounterButton {...props} buttonType="text" step={-1} />
        <CounterValue {...props} Text={ZudText.BodyMd} />
        <CounterButton {...props} buttonType="text" step={1} />
      </ZudContainer>
      {largeIncrementAmount ? <CounterButton {...props} buttonType="text" step={largeIncrementAmount} /> : null}
    </ZudContainer>
  );
}
