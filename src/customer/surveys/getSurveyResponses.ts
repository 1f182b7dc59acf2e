import { EQuestionType } from '@/common';
import type { Survey } from '@/features/popups/Survey';

/** What the form holds, by the question's id. */
export type SurveyValues = Record<string, string | number | (string | number)[] | null | undefined>;

export interface SurveyResponse {
  survey_question_id: number;
  comment: string | null;
  survey_question_option_id: number | null;
  numeric_response: number | null;
}

/** Only the questions that were answered have responses, and each checked box has one of its own. */
export function getSurveyResponses(values: SurveyValues, { surveyQuestions }: Survey): SurveyResponse[] {
  const questions = (surveyQuestions ?? []).toSorted((one, other) => one.id - other.id);

  return questions.flatMap(({ id, question_type }) => {
    const answers = ANSWERS[question_type]?.(values[id]) ?? [];
    return answers.map(answer => ({
      survey_question_id: id,
      comment: null,
      survey_question_option_id: null,
      numeric_response: null,
      ...answer,
    }));
  });
}

type GetAnswers = (value: SurveyValues[string]) => Partial<SurveyResponse>[];

const getOptions: GetAnswers = value =>
  [value ?? []]
    .flat()
    .map(Number)
    .filter(id => id > 0)
    .map(id => ({ survey_question_option_id: id }));

const ANSWERS: Record<EQuestionType, GetAnswers> = {
  [EQuestionType.Dropdown]: getOptions,
  [EQuestionType.RadioButton]: getOptions,
  [EQuestionType.Checkboxes]: getOptions,
  [EQuestionType.CommentBox](value) {
    const comment = String(value ?? '').trim();
    return comment ? [{ comment }] : [];
  },
  // 0 is a score too.
  [EQuestionType.NetPromoterScore]: value =>
    value === null || value === undefined ? [] : [{ numeric_response: Number(value) }],
};
