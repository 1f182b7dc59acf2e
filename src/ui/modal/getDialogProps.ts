/** Makes a box a dialog for screen readers. One without a name would only confuse them. */
export const getDialogProps = (name?: string) =>
  name ? ({ role: 'dialog', 'aria-modal': true, 'aria-label': name } as const) : undefined;
