import { EQuestionType } from '@/common';
import type { SurveyQuestion } from '@/features/popups/Survey';
import { FormRow } from '@/ui';

/** Whether this app can ask the question. The server may know kinds that this build doesn't. */
export function canAsk({ question_type, surveyQuestionOptions }: SurveyQuestion) {
  const needsNoOptions = question_type === EQuestionType.CommentBox || question_type === EQuestionType.NetPromoterScore;
  return needsNoOptions || (question_type in EQuestionType && Boolean(surveyQuestionOptions?.length));
}

export function SurveyQuestionControl({ id, text, question_type, surveyQuestionOptions }: SurveyQuestion) {
  const name = String(id);
  const items = (surveyQuestionOptions ?? []).map(option => ({ label: option.value, value: String(option.id) }));

  switch (question_type) {
    case EQuestionType.Dropdown:
      return <FormRow.Select name={name} label="Select an item..." items={items} />;
    case EQuestionType.Checkboxes:
      return <FormRow.Checkboxes name={name} items={items} />;
    case EQuestionType.RadioButton:
      return <FormRow.RadioButtons name={name} items={items} />;
    case EQuestionType.CommentBox:
      return (
        <FormRow.Input
          name={name}
          accessibilityLabel={text ?? 'Comment'}
          numberOfLines={2}
          autoCorrect
          style={{ minHeight: 100 }}
        />
      );
    case EQuestionType.NetPromoterScore:
      return <FormRow.NetPromoterScore name={name} />;
  }
}
