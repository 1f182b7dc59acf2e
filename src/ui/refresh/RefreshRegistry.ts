export type RefreshCallback = () => unknown;

/** The parts of the app that can reload themselves. */
export class RefreshRegistry {
  private registrations = new Set<{ callback: RefreshCallback }>();

  /** Gives the function that takes the callback out again. */
  registerRefresh = (callback: RefreshCallback) => {
    const registration = { callback };
    this.registrations.add(registration);
    return () => {
      this.registrations.delete(registration);
    };
  };

  /** Reloads all at the same time. Fails with the first failure, while the others run on. */
  triggerRefresh = async () => {
    await Promise.all([...this.registrations].map(async ({ callback }) => callback()));
  };
}
