import { ScrollView, View } from 'react-native';
import { EBrandingImage, EConfigurableText } from '@/common';
import { TEST_IDS, useCallSupport, useConfigurableText, useZudTheme } from '@/core';
import { EkRichText, ZudBrandImage, ZudButton, ZudContainer } from '@/ui';

/** Asks whether anything on the vehicle limits the washes that it can take. */
export function HaveAttachments({ onPress }: { onPress: (hasAttachments: boolean) => unknown }) {
  const { colors } = useZudTheme();
  const text = useConfigurableText();
  const callSupport = useCallSupport();
  const attachments = text(EConfigurableText.HaveAttachmentsAttachmentList);

  return (
    <ScrollView
      testID={TEST_IDS.HaveAttachmentsScreen_ScrollView_Ancestor}
      style={{ backgroundColor: colors.white }}
      contentContainerStyle={{ width: '100%', maxWidth: 720, alignSelf: 'center', padding: 16, gap: 16 }}
    >
      <View testID={TEST_IDS.HaveAttachmentsScreen_View_Title}>
        <EkRichText
          html={text(
            EConfigurableText.HaveAttachmentsHeader,
            '<h2 class="ql-align-center">Is anything attached to your vehicle?</h2>',
            attachments && 'mayBeEmpty',
          )}
        />
      </View>
      <View testID={TEST_IDS.HaveAttachmentsScreen_View_Image} style={{ alignItems: 'center' }}>
        <ZudBrandImage
          image={EBrandingImage.AttachmentsAcknowledgement}
          width="75%"
          height={300}
          resizeMode="contain"
        />
      </View>
      <View testID={TEST_IDS.HaveAttachmentsScreen_View_Attachments}>
        <EkRichText html={attachments} />
      </View>
      {callSupport && (
        <ZudContainer
          columnsConfig={{ numColumns: 2 }}
          gap={4}
          testID={TEST_IDS.HaveAttachmentsScreen_View_QuestionsBtn}
        >
          <ZudButton buttonType="text" label="Questions?" onPress={callSupport} />
          <ZudButton buttonType="text" label="¿Preguntas?" onPress={callSupport} />
        </ZudContainer>
      )}
      <ZudContainer columnsConfig={{ numColumns: 2 }} gap={4} testID={TEST_IDS.HaveAttachmentsScreen_View_Response}>
        <ZudButton
          buttonType="outlined"
          colorType="primary"
          size="lg"
          fullWidth
          label="No"
          onPress={() => onPress(false)}
        />
        <ZudButton size="lg" fullWidth label="Yes" onPress={() => onPress(true)} />
      </ZudContainer>
    </ScrollView>
  );
}
