/** Something that a site sells beside washes. */
export interface Merchandise {
  id: number;
  name: string;
  price_in_cents: number;
  image_url?: string | null;
  /** HTML. */
  description?: string | null;
  category_picklist_id?: number | null;
}
