import { spawnSync } from 'node:child_process';
import { copyFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';

/** A tenant with a Firebase project of its own. */
const tenant = mkdtempSync(join(tmpdir(), 'tenant-'));
copyFileSync('tenants/dunbrisk/settings.json', join(tenant, 'settings.json'));
writeFileSync(join(tenant, 'google-services.json'), '{}');
writeFileSync(join(tenant, 'GoogleService-Info.plist'), '');
afterAll(() => rmSync(tenant, { recursive: true }));

const release = {
  APP_TENANT: relative('tenants', tenant),
  API_URL: 'https://api.test/api',
  UPDATES_URL: 'https://updates.test',
  UPDATES_CHANNEL: 'production',
  PLATFORM_DOMAIN: 'platform.test',
  VEHICLE_IMAGES_DOMAIN: 'images.test',
  SPINNER_GAME_URL: 'https://games.test',
  GOOGLE_MAPS_KEY: 'key',
  INTERCOM_APP_ID: 'id',
  INTERCOM_IOS_KEY: 'key',
  INTERCOM_ANDROID_KEY: 'key',
  FACEBOOK_APP_ID: '1',
  FACEBOOK_CLIENT_TOKEN: 'token',
  SENTRY_DSN: 'https://key@sentry.test/1',
};

test.each([
  ['nothing is needed for the sandbox', {}, 'http://localhost:4000/updates'],
  ['a release has its own updates', release, 'https://updates.test'],
  ['a tenant does without a service', { ...release, GOOGLE_MAPS_KEY: 'none' }, 'https://updates.test'],
  ['a release lacks the key of a service', { ...release, GOOGLE_MAPS_KEY: '' }, 'needs GOOGLE_MAPS_KEY'],
  ['a release can never be updated', { ...release, UPDATES_URL: 'none' }, 'needs UPDATES_URL'],
  ['a release has the Firebase project of the sandbox', { ...release, APP_TENANT: '' }, "needs the tenant's own"],
  ['development is on in a release', { ...release, APP_PRODUCTION: 'false' }, "can't have APP_PRODUCTION=false"],
  [
    'development in the sandbox, beside the settings of a release',
    { ...release, APP_PRODUCTION: 'false', API_URL: 'http://192.168.1.20:4000/api' },
    'http://192.168.1.20:4000/updates',
  ],
])('%s', (_, settings, result) => {
  const { stdout, stderr } = run(['-p', "require('expo/config').getConfig('.').exp.updates.url"], settings);
  expect(stdout || stderr).toContain(result);
});

test.each([
  ['with', '1', true],
  ['without', 'none', false],
])('the native projects of a tenant %s advertising tell the stores so', (_, FACEBOOK_APP_ID, advertises) => {
  const describe = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const { ios, _internal } = JSON.parse(run(describe, { FACEBOOK_APP_ID }).stdout);
  const { infoPlist, privacyManifests } = ios;
  const permissions: { $: Record<string, string> }[] =
    _internal.modResults.android.manifest.manifest['uses-permission'];
  const advertisingId = permissions.find(({ $ }) => $['android:name'] === 'com.google.android.gms.permission.AD_ID');

  expect({
    asksToTrack: 'NSUserTrackingUsageDescription' in infoPlist,
    tracks: privacyManifests.NSPrivacyTracking,
    collectsForAdvertising: JSON.stringify(privacyManifests).includes('ThirdPartyAdvertising'),
    sendsEvents: infoPlist.FacebookAutoLogAppEventsEnabled,
    readsAdvertisingId: advertisingId?.$['tools:node'] !== 'remove',
  }).toEqual({
    asksToTrack: advertises,
    tracks: advertises,
    collectsForAdvertising: advertises,
    sendsEvents: advertises,
    readsAdvertisingId: advertises,
  });
});

function run(script: string[], settings: object) {
  return spawnSync('node', script, {
    encoding: 'utf8',
    // Tests don't read .env.local.
    env: { PATH: process.env.PATH, NODE_ENV: 'test', ...settings },
  });
}
