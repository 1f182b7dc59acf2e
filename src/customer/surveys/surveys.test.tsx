import { createSampleSurvey } from '@sandbox/data/popups';
import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, userEvent } from '@testing-library/react-native';
import { EQuestionType } from '@/common';
import { SurveyPopup } from './SurveyPopup';

const user = userEvent.setup();

const open = (survey = createSampleSurvey()) =>
  render(<SurveyPopup />, { wrapper: inCustomerApp('member', { params: { survey } }) });

const submit = async () => press('Submit');

const response = { comment: null, survey_question_option_id: null, numeric_response: null, userId: 'user-member' };

test('what was answered is sent, in the order of the answers, and the customer is thanked', async () => {
  open();
  expect(await screen.findByRole('button', { name: 'Submit' })).toBeDisabled();
  await user.press(screen.getByRole('radio', { name: '0' }));
  for (const name of ['Air', 'Vacuums', 'Mat cleaner', 'Vacuums']) {
    await user.press(screen.getByRole('checkbox', { name }));
  }
  await user.type(screen.getByLabelText('What could be better?'), '  More towels  ');

  sandbox.failNext('create-survey-responses', 500);
  await submit();
  expect(await screen.findByText('Oh, no! Something went wrong!')).toBeOnTheScreen();
  expect(sandbox.data.surveyResponses).toEqual([]);

  await submit();
  expect(await screen.findByText('Thank you! We read every answer.')).toBeOnTheScreen();
  expect(getRoute()).toEqual(['Root']);
  expect(sandbox.data.surveyResponses).toEqual([
    { ...response, survey_question_id: 11, numeric_response: 0 },
    { ...response, survey_question_id: 13, survey_question_option_id: 3 },
    { ...response, survey_question_id: 13, survey_question_option_id: 2 },
    { ...response, survey_question_id: 15, comment: 'More towels' },
  ]);
});

test('a comment of blanks is no answer', async () => {
  open();
  await user.type(await screen.findByLabelText('What could be better?'), '   ');
  await submit();
  expect(await screen.findByText('Oh, no! Something went wrong!')).toBeOnTheScreen();
  expect(getRoute()[0]).toBe('Here');
});

test('what can not be answered is not asked', async () => {
  const { surveyQuestions, ...survey } = createSampleSurvey();
  open({
    ...survey,
    surveyQuestions: [
      { id: 1, text: 'Which?', question_type: EQuestionType.Dropdown, surveyQuestionOptions: [] },
      {
        id: 2,
        text: 'Draw it!',
        question_type: 'Drawing' as EQuestionType,
        surveyQuestionOptions: [{ id: 1, value: '' }],
      },
      ...(surveyQuestions ?? []).slice(1, 2),
    ],
  });
  await screen.findByText('How often do you wash?');
  expect(screen.queryByText(/Which|Draw/)).toBeNull();
  expect(screen.getAllByRole('radio')).toHaveLength(3);
});
