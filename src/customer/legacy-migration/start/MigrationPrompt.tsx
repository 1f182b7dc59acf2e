import { StyleSheet, View } from 'react-native';
import { EConfigurableText } from '@/common';
import { TEST_IDS, useConfigurableText } from '@/core';
import {
  MSContentContainer,
  MSContentContainerWithBackground,
} from '@/customer/legacy-migration/lookup/MSContentContainer';
import { MSHeaderText, MSSubHeaderText } from '@/customer/legacy-migration/lookup/msTexts';
import { ZudButtonWide } from '@/ui';
import { MSPageContainer } from './MSPageContainer';

interface MigrationPromptProps {
  prompt: string;
  accept: () => unknown;
  reject: () => unknown;
}

/** A question that is answered with yes or no. */
export function MigrationPrompt({ prompt, accept, reject }: MigrationPromptProps) {
  const text = useConfigurableText();

  return (
    <MSPageContainer>
      <MSContentContainerWithBackground>
        <MSHeaderText text={text(EConfigurableText.PosMigrationBanner, 'Already one of our members?', 'mayBeEmpty')} />
      </MSContentContainerWithBackground>
      <MSContentContainer>
        <View testID={TEST_IDS.MigrationPrompt_View_YesNoBlock} style={styles.answers}>
          <MSSubHeaderText text={prompt} style={styles.question} />
          <ZudButtonWide label="YES" size="sm" colorType="primary" onPress={accept} />
          <ZudButtonWide label="NO" size="sm" colorType="primary" buttonType="outlined" onPress={reject} />
        </View>
      </MSContentContainer>
    </MSPageContainer>
  );
}

const styles = StyleSheet.create({
  answers: { width: '100%', maxWidth: 480, gap: 16 },
  question: { color: 'black', marginBottom: 8 },
});
