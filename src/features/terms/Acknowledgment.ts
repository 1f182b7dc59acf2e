import type { EAcknowledgementSignature } from '@/common';

/** A legal text of the tenant, with the user's acceptances of it. */
export interface Acknowledgment {
  name?: string | null;
  /** HTML, as is the Spanish one. */
  english__c: string;
  spanish__c?: string | null;
  signature_type?: `${EAcknowledgementSignature}` | null;
  /** Only the pad to sign on is shown, turned towards the customer. */
  signature_only?: boolean | null;
  /** Asks anew at each use, however long ago the last acceptance is. */
  always_require_acceptance?: boolean | null;
  lastmodifieddate: string;
  /** The latest first. */
  acknowledgmentAcceptances?: { createddate: string }[];
}

/** As `AcknowledgmentScreen` takes it. */
export function describeAcknowledgment(acknowledgment: Acknowledgment) {
  return {
    title: acknowledgment.name ?? '',
    english: acknowledgment.english__c,
    spanish: acknowledgment.spanish__c ?? '',
    signatureType: acknowledgment.signature_type,
    signatureOnly: acknowledgment.signature_only ?? false,
  };
}
