/** For contexts whose default value has every member, each of which works only inside the provider. */
export const ContextUtility = {
  noContextProvider(name: string): never {
    throw new Error(`Context provider (${name}) could not be found.`);
  },
};
