import { ErrorUtility } from '@/core/errors/ErrorUtility';
import { applicationId } from '@/sdk/app-information';

/**
 * Gives every key of a table of empty texts the id under which UI automation finds the element. Automation tools don't
 * all heed letter case, so keys that differ only in that are reported.
 */
export function generateTestIds<Key extends string>(
  createTable: () => Record<Key, string>,
): Readonly<Record<Key, string>> {
  const table = createTable();
  const seen = new Set<string>();

  for (const key in table) {
    const id = `${applicationId}:id/${key}`;
    if (seen.has(id.toLowerCase())) {
      ErrorUtility.captureError(`Duplicate test ID (${id}) found.`, { fingerprint: ['DUPLICATE_TEST_ID'] });
    }
    seen.add(id.toLowerCase());
    table[key] = id;
  }

  return Object.freeze(table);
}
