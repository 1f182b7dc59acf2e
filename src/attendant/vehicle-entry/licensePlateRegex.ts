/** What a camera may take for a plate. Plates also show the name of their state, which it then reads instead. */
export const licensePlateRegex =
  /^(?!.*(?:ALABAMA|ALASKA|ARIZONA|FLORIDA|GEORGIA|HAWAII|INDIANA|KANSAS|MONTANA|NEVADA|NEWYORK|OREGON|VERMONT|WYOMING))[A-Za-z0-9]{3}[- ]?[A-Za-z0-9]{3,4}$/;
