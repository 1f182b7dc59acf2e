/** There is a membership already, for another price than was asked for. Its message is for the customer. */
export class OtherPlanError extends Error {
  constructor() {
    super('There is a membership with another plan already, so this one was not started.');
  }
}
