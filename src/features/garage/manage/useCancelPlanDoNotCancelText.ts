/** The label of the button that keeps a plan. The tenant's text names the day on which it would end. */
export function useCancelPlanDoNotCancelText(periodEndDate: string | undefined, template: string | null | undefined) {
  return periodEndDate && template ? template.replace('[ScheduledCancelationDate]', periodEndDate) : '';
}
