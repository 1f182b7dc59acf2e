export enum EFilterOperator {
  GT = 'Greater Than',
  GTE = 'Greater Than or Equal',
  LT = 'Less Than',
  LTE = 'Less Than or Equal',
  E = 'Equal',
}

export const filterOperatorDict: Record<EFilterOperator, string> = {
  [EFilterOperator.E]: '=',
  [EFilterOperator.GT]: '>',
  [EFilterOperator.GTE]: '>=',
  [EFilterOperator.LT]: '<',
  [EFilterOperator.LTE]: '<=',
};
