/** A text of the tenant. */
export interface ConfigurableText {
  id: number;
  /** Mostly an `EConfigurableText`. */
  name: string;
  value__c: string | null;
}

/** Another wording that a theme gives to a text. */
export interface ConfigurableTextOverride {
  dynamic_text_id: ConfigurableText['id'];
  /** An empty text blanks the tenant's; only a missing one leaves it as it is. */
  value?: string | null;
}
