import * as laterScreens from './laterScreens';

/** The screens that the start can do without. Each one's code runs when it is first opened. */
export const screens = laterScreens;
