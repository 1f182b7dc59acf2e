import { storeSignIn } from '@test/storeSignIn';
import { test as base } from './journey';

/** A journey of someone who has signed in on this device before: `test.use({ signedInAs: 'member@dunbrisk.test' })`. */
export const test = base.extend<{ signedInAs?: string }>({
  signedInAs: [undefined, { option: true }],

  storageState: async ({ signedInAs, sandbox, baseURL }, use) =>
    use(signedInAs && baseURL ? storeSignIn(sandbox, signedInAs, baseURL) : undefined),
});
