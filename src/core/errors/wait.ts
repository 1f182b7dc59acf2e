export function wait(milliseconds: number) {
  return new Promise<void>(resolve => {
    setTimeout(resolve, milliseconds);
  });
}

/** For work that must not go on: its screen has gone, or the app is about to be reloaded. */
export function waitForever() {
  return new Promise<never>(() => {});
}
