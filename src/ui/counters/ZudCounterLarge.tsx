import { TEST_IDS } from '@/core';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudText } from '@/ui/text/ZudText';
import { CounterButton } from './CounterButton';
import { CounterValue } from './CounterValue';
import type { ZudCounterLayoutProps } from './ZudCounterLayoutProps';

export function ZudCounterLarge(props: ZudCounterLayoutProps) {
  const { largeIncrementAmount, preventDirectInput, showError } = props;

  return (
    <ZudContainer
      testID={TEST_IDS.ZudCounter_ZudContainer_ZudCounterLarge}
      flexDirection="row"
      alignItems="center"
      gap={2}
    >
      {largeIncrementAmount ? <CounterButton {...props} buttonType="outlined" step={-largeIncrementAmount} /> : null}
      <CounterButton {...props} buttonType="outlined" step={-1} />
      <ZudContainer
        testID={TEST_IDS.ZudCounter_ZudContainer_CounterInput}
        flexShrink={1}
        backgroundColor="white"
        borderRadius="xxl"
        borderWidth={1}
        borderColor={showError ? 'error' : 'borderGray'}
        paddingHorizontal={6}
        paddingVertical={preventDirectInput ? 2 : 1}
      >
        <CounterValue {...props} Text={ZudText.BodySm} />
      </ZudContainer>
      <CounterButton {...props} buttonType="outlined" step={1} />
      {largeIncrementAmount ? <CounterButton {...props} buttonType="outlined" step={largeIncrementAmount} /> : null}
    </ZudContainer>
  );
}
