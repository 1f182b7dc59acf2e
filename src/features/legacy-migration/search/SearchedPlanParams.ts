/** What a plan was looked for by, without success. */
export interface SearchedPlanParams {
  licensePlateNumberValue?: string;
  licensePlateStateValue?: string;
  rfidValue?: string;
}
