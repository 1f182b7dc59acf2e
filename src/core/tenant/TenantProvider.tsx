import { type PropsWithChildren, useState } from 'react';
import { environment } from '@/core/environment/environment';
import { TenantContextProvider } from './TenantContext';
import { TenantKeyForm } from './TenantKeyForm';

/** Settles the tenant before anything talks to the server. Only builds for testers ask for it. */
export function TenantProvider({ children }: PropsWithChildren) {
  const { tenant } = environment;
  const [tenantKey, setTenantKey] = useState(
    tenant.canSetTenantKeyDangerDoNotCallThisMethod() ? undefined : tenant.getTenantKeyDangerDoNotCacheThisValue(),
  );

  if (tenantKey === undefined) return <TenantKeyForm onConfirm={setTenantKey} />;
  return <TenantContextProvider value={{ tenantKey }}>{children}</TenantContextProvider>;
}
