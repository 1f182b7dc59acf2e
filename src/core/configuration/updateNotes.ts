/** What the update service tells of an update, as far as the log needs it. */
interface UpdateManifest {
  id?: string;
  runtimeVersion?: string | { policy?: string };
}

export function describeManifest(manifest?: UpdateManifest) {
  if (!manifest) return 'Manifest: { unknown: true }';

  const { id = '', runtimeVersion = '' } = manifest;
  const version = typeof runtimeVersion === 'string' ? runtimeVersion : `{ policy: ${runtimeVersion.policy ?? ''} }`;
  return `Manifest: { id: ${id} }, runtimeVersion: ${version} }`;
}

export function describeUpdateError(error: unknown) {
  if (!error) return 'OTA update error occurred but no error data was provided.';
  if (typeof error === 'string') return error;

  const { message, name } = error as { message?: unknown; name?: unknown };
  const description = [message, name].find(text => typeof text === 'string' && text);
  return description ?? 'OTA update error occurred but no error data could be parsed.';
}
