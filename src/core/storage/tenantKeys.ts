import { environment } from '@/core/environment/environment';

/** The tenant whose secure entries were stored before there were others, and so have no prefix. */
export const DUNBRISK_TENANT_KEY = 'DUNBRISK';

export function getSecureStoreKey(key: string) {
  return environment.tenant.getTenantKeyDangerDoNotCacheThisValue() === DUNBRISK_TENANT_KEY
    ? key
    : getSimpleStoreKey(key);
}

export function getSimpleStoreKey(key: string) {
  return `${environment.tenant.getTenantKeyDangerDoNotCacheThisValue()}-${key}`;
}
