/** A drawer for cash at a site. */
export interface CashDrawerRecord {
  id: number;
  name: string;
  /** What staff call it. */
  display_name?: string | null;
  active: boolean;
  /** What holds its money. */
  cash_source_id: number;
  cash_drawer_type_id: number;
  /** What is joined may have its id as a number. */
  lane?: { id?: string | number; display_name?: string | null } | null;
}

export const getDrawerName = ({ display_name, name }: Pick<CashDrawerRecord, 'display_name' | 'name'>) =>
  display_name || name;
