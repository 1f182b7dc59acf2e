/** The routes of the stack that shows a deal. */
export type DealsParamList = { Details: { dealName?: string; dealId: string } };
