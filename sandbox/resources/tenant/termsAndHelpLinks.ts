import { get, type Resource } from '@sandbox/resources/Resource';

export const termsAndHelpLinks: Resource = [
  get('user/terms-and-help-links/get-terms-and-help-links', ({ data }) => ({
    termsAndHelpLinks: data.tables.termsAndHelpLink,
  })),
];
