import { DevLogger } from '@/core';
import type { WidgetCondition } from './WidgetPageConfig';

/** What the conditions of a page ask about. */
export interface WidgetFacts {
  accountApproach?: string | null;
  accountType?: string | null;
  accountHasMembership: boolean;
  isInTrial: boolean;
  /** Of the washes at the customer's site. */
  services: string[];
}

/** Whether a part of a page is for this customer, here and now. What the app doesn't know is for nobody. */
export function fulfilsCondition(condition: WidgetCondition | null | undefined, facts: WidgetFacts): boolean {
  if (!condition) return true;
  switch (condition.type) {
    case 'ACCOUNT_APPROACH':
      return fulfilsSingle(condition, facts.accountApproach);
    case 'ACCOUNT_TYPE':
      return fulfilsSingle(condition, facts.accountType);
    case 'MEMBER':
      return condition.value === facts.accountHasMembership;
    case 'IN_TRIAL':
      return condition.value === facts.isInTrial;
    case 'SERVICES_AT_LOCATION':
      return fulfilsServices(condition, facts.services);
    case 'GROUP':
      return fulfilsGroup(condition, facts);
    default:
      DevLogger.warn('Widget condition is not supported.');
      return false;
  }
}

function fulfilsSingle(
  condition: Extract<WidgetCondition, { type: 'ACCOUNT_APPROACH' | 'ACCOUNT_TYPE' }>,
  fact?: string | null,
) {
  const isListed = (values?: unknown[]) => Array.isArray(values) && values.includes(fact);
  switch (condition.operator) {
    case 'EQ':
      return fact === condition.value;
    case 'NE':
      return fact !== condition.value;
    case 'IN':
      return isListed(condition.values);
    case 'NIN':
      return !isListed(condition.values);
    default:
      return warnOfOperator(false);
  }
}

function fulfilsServices(
  { operator, values }: Extract<WidgetCondition, { type: 'SERVICES_AT_LOCATION' }>,
  services: string[],
) {
  const wanted = Array.isArray(values) ? values : [];
  switch (operator) {
    case 'HAS_SOME':
      return wanted.some(service => services.includes(service));
    case 'HAS_ALL':
      return wanted.every(service => services.includes(service));
    default:
      return warnOfOperator(false);
  }
}

function fulfilsGroup({ operator, conditions }: Extract<WidgetCondition, { type: 'GROUP' }>, facts: WidgetFacts) {
  const parts = Array.isArray(conditions) ? conditions : [];
  switch (operator) {
    case 'AND':
      return parts.every(part => fulfilsCondition(part, facts));
    case 'OR':
      return parts.some(part => fulfilsCondition(part, facts));
    default:
      return warnOfOperator(true);
  }
}

function warnOfOperator(result: boolean) {
  DevLogger.warn('Widget condition operator not supported.');
  return result;
}
