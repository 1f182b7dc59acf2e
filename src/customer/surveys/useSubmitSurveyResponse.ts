import { EEndpointType } from '@/common';
import { useApi } from '@/core';
import type { Survey } from '@/features/popups/Survey';
import { getSurveyResponses, type SurveyValues } from './getSurveyResponses';

export function useSubmitSurveyResponse() {
  const { post } = useApi(EEndpointType.User, 'survey');

  /** Gives the server's answer: nothing when the survey didn't arrive, or when there was nothing to send. */
  const submitSurveyResponse = async (values: SurveyValues, survey: Survey) => {
    const responses = getSurveyResponses(values, survey);
    if (!responses.length) return;
    return post<unknown>('create-survey-responses', { responses }).catch(() => {
      // Reported by the request.
    });
  };

  return { submitSurveyResponse };
}
