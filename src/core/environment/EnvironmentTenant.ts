/** Holds the tenant key. It may change while the app runs, so it is read afresh at each use. */
export class EnvironmentTenant {
  constructor(
    private key: string,
    private readonly switchable: boolean,
  ) {}

  getTenantKeyDangerDoNotCacheThisValue() {
    return this.key;
  }

  canSetTenantKeyDangerDoNotCallThisMethod() {
    return this.switchable;
  }

  /** For the tenant provider alone. */
  setTenantKeyDangerDoNotCallThisMethod(key: string) {
    this.key = key;
  }
}
