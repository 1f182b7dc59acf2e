import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ELottieAnimations } from '@/common';
import { TEST_IDS, useModal, useZudTheme } from '@/core';
import type { ERootScreens } from '@/customer/routes/ERootScreens';
import type { RootParamList } from '@/customer/routes/RootParamList';
import type { Survey } from '@/features/popups/Survey';
import { EkKeyboardAwareScrollView, EkText, FormComponent, useSubmit, ZudButtonWide } from '@/ui';
import type { SurveyValues } from './getSurveyResponses';
import { SurveyPopupHeader } from './SurveyPopupHeader';
import { canAsk, SurveyQuestionControl } from './SurveyQuestionControl';
import { useSubmitSurveyResponse } from './useSubmitSurveyResponse';

/** Asks what the tenant wants to know of its customers. */
export function SurveyPopup() {
  const { params } = useRoute<RouteProp<Partial<RootParamList>, ERootScreens.Survey>>();
  const { colors } = useZudTheme();
  const { goBack } = useNavigation();
  if (!params?.survey) return null;

  const { survey, customButtonText } = params;
  return (
    <FormComponent>
      <View style={[styles.screen, { backgroundColor: colors.grayLight }]}>
        <SurveyPopupHeader text={survey.header} subText={survey.introduction} onClose={goBack} />
        <EkKeyboardAwareScrollView
          testID={TEST_IDS.SurveyPopup_KeyboardAwareScrollView}
          contentContainerStyle={styles.content}
        >
          {survey.surveyQuestions?.filter(canAsk).map(question => (
            <View key={question.id} testID={TEST_IDS.SurveyPopup_Card} style={styles.card}>
              <EkText testID={TEST_IDS.SurveyPopup_EkText} size={18} style={{ fontWeight: '600' }}>
                {question.text}
              </EkText>
              <SurveyQuestionControl {...question} />
            </View>
          ))}
          <SubmitButton survey={survey} label={customButtonText || 'Submit'} />
        </EkKeyboardAwareScrollView>
      </View>
    </FormComponent>
  );
}

function SubmitButton({ survey, label }: { survey: Survey; label: string }) {
  const { submitSurveyResponse } = useSubmitSurveyResponse();
  const { lottieAnimation, showError } = useModal();
  const { goBack } = useNavigation();

  const { button } = useSubmit<SurveyValues>({
    async submitFormAction(values) {
      if (!(await submitSurveyResponse(values, survey))) return showError();
      lottieAnimation({
        animation: ELottieAnimations.PaymentSuccessful,
        message: survey.completion_message ?? undefined,
        loop: false,
        animationHeight: 250,
        timeout: THANKS_MS,
      });
      goBack();
    },
  });

  return (
    <View style={styles.submit}>
      <ZudButtonWide
        {...button}
        testID={TEST_IDS.SurveyPopup_FormSubmitButton}
        buttonType="filled"
        colorType="accent"
        label={label}
      />
    </View>
  );
}

const THANKS_MS = 5000;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, paddingVertical: 16 },
  card: { width: '90%', maxWidth: 720, gap: 12, padding: 16, borderRadius: 10, backgroundColor: 'white' },
  submit: { width: '90%', maxWidth: 720 },
});
