import { post, type Resource } from '@sandbox/resources/Resource';

export const surveys: Resource = [
  post(
    'user/survey/create-survey-responses',
    {
      responses: [
        {
          survey_question_id: 'number',
          'comment?': 'text',
          'survey_question_option_id?': 'number',
          'numeric_response?': 'number',
        },
      ],
    },
    ({ data, user, body }) => {
      const responses = body.responses.map(response => ({ ...response, userId: user.external_id__c }));
      data.surveyResponses.push(...responses);
      return responses;
    },
  ),
];
