const FIRST_YEAR = 1900;
// Next year's models are sold from the autumn on.
const lastYear = new Date().getFullYear() + 1;

export const vehicleYearMax = String(lastYear);

const years = Array.from({ length: lastYear - FIRST_YEAR + 1 }, (_, index) => FIRST_YEAR + index);

export const regexValidateValidYear = new RegExp(`^(?:${years.join('|')})$`);
