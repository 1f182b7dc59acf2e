import type { EQuestionType } from '@/common';

/** Questions that the tenant asks its customers. None has to be answered. */
export interface Survey {
  id?: number;
  header?: string | null;
  introduction?: string | null;
  /** Thanks for the answers. */
  completion_message?: string | null;
  surveyQuestions?: SurveyQuestion[] | null;
}

export interface SurveyQuestion {
  id: number;
  text?: string | null;
  question_type: EQuestionType;
  surveyQuestionOptions?: { id: number; value: string }[] | null;
}
