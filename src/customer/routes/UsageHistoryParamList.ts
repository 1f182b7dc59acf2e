import type { ReadonlyCode } from '@/features/usage-history/toReadonlyCode';

export type UsageHistoryParamList = { ReadonlyCode: ReadonlyCode };
