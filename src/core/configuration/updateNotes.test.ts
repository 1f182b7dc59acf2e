import { describeManifest, describeUpdateError } from './updateNotes';

test.each([
  [undefined, 'Manifest: { unknown: true }'],
  [{ id: 'a1', runtimeVersion: '1.0.0' }, 'Manifest: { id: a1 }, runtimeVersion: 1.0.0 }'],
  [{ runtimeVersion: { policy: 'appVersion' } }, 'Manifest: { id:  }, runtimeVersion: { policy: appVersion } }'],
])('the manifest %p', (manifest, notes) => expect(describeManifest(manifest)).toBe(notes));

test.each([
  [undefined, 'OTA update error occurred but no error data was provided.'],
  ['offline', 'offline'],
  [new Error('offline'), 'offline'],
  [new RangeError(''), 'RangeError'],
  [{}, 'OTA update error occurred but no error data could be parsed.'],
])('the error %p', (error, notes) => expect(describeUpdateError(error)).toBe(notes));
