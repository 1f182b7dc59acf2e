/** Something is missing that no attempt can do without. Its message is for the customer. */
export class PurchaseObstacleError extends Error {}
