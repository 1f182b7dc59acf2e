/** "Austin, TX 78701". A site may lack any part of its address. */
export function getTown({ city__c, state__c, zip_code__c }: Town) {
  return [city__c, [state__c, zip_code__c].filter(Boolean).join(' ')].filter(Boolean).join(', ');
}

type Town = { [Field in 'city__c' | 'state__c' | 'zip_code__c']?: string | null };
