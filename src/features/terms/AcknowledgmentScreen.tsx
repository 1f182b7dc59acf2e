import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EAcknowledgementSignature } from '@/common';
import { TEST_IDS, useErrorHandler, useZudTheme } from '@/core';
import { EkRichText, EkTitle, SignatureInput, ZudButton, ZudButtonWide } from '@/ui';
import { AcceptCheckbox, type LinkedText } from './AcceptCheckbox';

interface AcknowledgmentScreenProps {
  title: string;
  /** HTML, as is the Spanish one. */
  english: string;
  spanish?: string;
  /** Without it the text is only there to be read. */
  accept?: (signature?: string) => Promise<unknown>;
  accepting?: boolean;
  onCancel?: () => void;
  checkboxLabel?: string | LinkedText;
  /** Anything but "Button" asks for a signature. */
  signatureType?: `${EAcknowledgementSignature}` | null;
  /** Shows the pad alone, turned towards the customer. */
  signatureOnly?: boolean;
}

export function AcknowledgmentScreen({
  title,
  english,
  spanish = '',
  accept,
  accepting = false,
  onCancel,
  checkboxLabel = 'I have read and agreed to the terms and conditions.',
  signatureType,
  signatureOnly = false,
}: AcknowledgmentScreenProps) {
  const { colors } = useZudTheme();
  const handleError = useErrorHandler();
  const [isSpanishChosen, setIsSpanishChosen] = useState(false);
  const [isSigning, setIsSigning] = useState(false);
  const isSpanish = isSpanishChosen && spanish !== '';
  const agreeLabel = isSpanish ? 'Si' : 'Agree';

  /** Answers `false` when it has to be done again. */
  const submit = async (signature?: string) => {
    if (!accept) return true;
    try {
      await accept(signature);
      return true;
    } catch (error) {
      handleError(error, 'We could not save that you have agreed. Please try again.');
      return false;
    }
  };

  const signaturePad = (
    <SignatureInput
      acceptButtonText={agreeLabel}
      onCaptured={submit}
      onCancel={onCancel}
      onSignatureBegin={() => setIsSigning(true)}
      onSignatureEnd={() => setIsSigning(false)}
      rotated={signatureOnly}
    />
  );

  if (signatureOnly) {
    return (
      <View
        testID={TEST_IDS.Signature_View_Ancestor}
        style={[styles.signatureOnly, { backgroundColor: colors.surface }]}
      >
        <View style={styles.pad}>{signaturePad}</View>
      </View>
    );
  }

  return (
    <ScrollView
      // The page would move along with the pen.
      scrollEnabled={!isSigning}
      style={{ backgroundColor: colors.surface }}
      contentContainerStyle={styles.page}
    >
      <View style={styles.titleRow}>
        <EkTitle testID={TEST_IDS.AcknowledgmentScreen_EkTitle} accessibilityRole="header" style={styles.title}>
          {title}
        </EkTitle>
        {spanish !== '' && (
          <ZudButton
            testID={TEST_IDS.AcknowledgmentScreen_EkButton_LanguageSwitch}
            buttonType="text"
            colorType="primary"
            size="sm"
            textTransform="none"
            label={isSpanish ? 'English' : 'Español'}
            onPress={() => setIsSpanishChosen(!isSpanish)}
          />
        )}
      </View>
      <View testID={TEST_IDS.AcknowledgmentScreen_View_RText}>
        <EkRichText testID={TEST_IDS.AcknowledgmentScreen_EkRichText_HTMLDoc} html={isSpanish ? spanish : english} />
      </View>
      {accept &&
        (signatureType === EAcknowledgementSignature.Button ? (
          <AcknowledgeSection
            checkboxLabel={checkboxLabel}
            agreeLabel={agreeLabel}
            accepting={accepting}
            onAgree={() => submit()}
          />
        ) : (
          signaturePad
        ))}
    </ScrollView>
  );
}

interface AcknowledgeSectionProps {
  checkboxLabel: string | LinkedText;
  agreeLabel: string;
  accepting: boolean;
  onAgree: () => unknown;
}

function AcknowledgeSection({ checkboxLabel, agreeLabel, accepting, onAgree }: AcknowledgeSectionProps) {
  const [confirmed, setConfirmed] = useState(false);

  return (
    <View style={styles.section}>
      <AcceptCheckbox label={checkboxLabel} isChecked={confirmed} onChange={setConfirmed} disabled={accepting} />
      <ZudButtonWide
        testID={TEST_IDS.AcknowledgmentScreen_EkFlexButton_Agree}
        label={agreeLabel}
        disabled={accepting || !confirmed}
        loading={accepting}
        onPress={onAgree}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, width: '100%', maxWidth: 720, alignSelf: 'center', padding: 20, gap: 20 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  section: { gap: 12 },
  signatureOnly: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pad: { width: '90%' },
});
