import { initializeContext } from '@/core/state/initializeContext';

export const [TenantContext, useTenant, TenantContextProvider] = initializeContext<{ tenantKey: string }>('Tenant');
