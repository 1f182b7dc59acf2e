/** The staff roles, as they appear among the groups of a token. */
export { EAuthRole as EAuthPermission } from '@/common';
