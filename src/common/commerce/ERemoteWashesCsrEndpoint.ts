/** The base route of customer support's calls on remote washes. */
export const REMOTE_WASHES_CSR_BASE_ENDPOINT = 'remote-washes';

export enum ERemoteWashesCsrEndpoint {
  VoidRemoteWash = 'void-remote-wash',
}
