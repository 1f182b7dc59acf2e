/** What both steps that can end a sign-up do: the payment's, and the terms' where they are yet to be accepted. */
export interface PlanCompletion {
  loading: boolean;
  /** Tells whether the customer has the plan now, as does the other. */
  completePaymentScreenStep: () => Promise<boolean>;
  completeAcknowledgementScreenStep: (signature?: string, acceptedWarning?: boolean) => Promise<boolean>;
}
