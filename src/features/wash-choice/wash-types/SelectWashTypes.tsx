import { ScrollView, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import { WashSelectionFooter, WashSelectionFooterSpace } from '@/features/wash-choice/WashSelectionFooter';
import { EkText, EkTitle, EkTransparentImageBackground } from '@/ui';
import { WashTypeCardList, type WashTypeCardListProps } from './WashTypeCardList';

interface SelectWashTypesProps extends Omit<WashTypeCardListProps, 'onPress'> {
  onWashTypePress: WashTypeCardListProps['onPress'];
  showWashHeader: boolean;
  customWashHeader?: string;
  /** Explains, where there is only one wash, that others don't fit the vehicle. */
  showAttachmentMessage: boolean;
  /** Without this and the next a press on a wash is all that it takes. */
  onSkip?: () => unknown;
  onContinue?: () => unknown;
  loading?: boolean;
}

export function SelectWashTypes({
  onWashTypePress,
  showWashHeader,
  customWashHeader,
  showAttachmentMessage,
  onSkip,
  onContinue,
  loading = false,
  ...list
}: SelectWashTypesProps) {
  const text = useConfigurableText();
  const footer = getFooterButton(list.selectedWashTypeId != null, onSkip, onContinue);

  return (
    <EkTransparentImageBackground testID={TEST_IDS.SelectWashTypeScreen_EkTransparentImageBackground}>
      <ScrollView
        testID={TEST_IDS.SelectWashTypeScreen_ScrollView_Ancestor}
        contentContainerStyle={{ padding: 16, gap: 16 }}
      >
        {showWashHeader && (
          <EkTitle
            testID={TEST_IDS.SelectWashTypeScreen_EkTitle_SelectWashHeaderDyn}
            role="heading"
            style={{ textAlign: 'center' }}
          >
            {customWashHeader || text(EConfigurableText.SelectAWashHeader, 'Select Your Wash')}
          </EkTitle>
        )}
        <WashTypeCardList {...list} onPress={onWashTypePress} />
        {showAttachmentMessage && list.washTypeCards.length === 1 && <AttachmentMessage />}
        {footer && <WashSelectionFooterSpace />}
      </ScrollView>
      {footer && <WashSelectionFooter {...footer} disabled={loading || !!footer.disabled} loading={loading} />}
    </EkTransparentImageBackground>
  );
}

/** One can skip until something is selected, where one can skip at all. */
function getFooterButton(hasSelection: boolean, onSkip?: () => unknown, onContinue?: () => unknown) {
  if (onSkip && !hasSelection) return { buttonText: 'Skip', onContinue: onSkip };
  return onContinue && { buttonText: 'Continue', onContinue, disabled: !hasSelection };
}

function AttachmentMessage() {
  return (
    <View testID={TEST_IDS.SelectWashTypeScreen_View_Container} style={{ gap: 8 }}>
      <EkTitle testID={TEST_IDS.SelectWashTypeScreen_Headline_OneOptionAvail} style={{ textAlign: 'center' }}>
        Why is there only one option available?
      </EkTitle>
      <EkText testID={TEST_IDS.SelectWashTypeScreen_EkText_ClearanceHeight} size={20} style={{ textAlign: 'center' }}>
        This wash level can be used with most attachments that fit under the clearance height
      </EkText>
    </View>
  );
}
