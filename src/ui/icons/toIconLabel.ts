/** What a screen reader says of an icon without a label of its own: "arrow-left" becomes "arrow left". */
export const toIconLabel = (icon: string) => icon.replaceAll('-', ' ');
