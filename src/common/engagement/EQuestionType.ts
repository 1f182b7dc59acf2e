/** The kinds of question in a survey. */
export enum EQuestionType {
  Dropdown = 'Dropdown',
  Checkboxes = 'Checkboxes',
  RadioButton = 'RadioButton',
  CommentBox = 'CommentBox',
  NetPromoterScore = 'NetPromoterScore',
}
