/** A value that is made on first need and then shared. A failed attempt is forgotten, so that the next need tries again. */
export class LazyAsync<T> {
  private run?: Promise<T>;

  constructor(private readonly make: () => Promise<T>) {}

  getValue(): Promise<T> {
    this.run ??= this.make().catch(error => {
      this.run = undefined;
      throw error;
    });
    return this.run;
  }
}
