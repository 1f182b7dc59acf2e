export const getPromotionDuration = (months: number) => `${months} Month${months > 1 ? 's' : ''}`;
