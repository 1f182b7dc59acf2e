import { createHash } from 'node:crypto';
import { get, post, type Resource } from '@sandbox/resources/Resource';

export const branding: Resource = [
  post(
    'anonymous/branding/get-branding-and-attendant-mode-data',
    { validate: { validate: 'flag', 'version?': 'text' } },
    ({ data: { branding, attendantMode }, body, headers }) => {
      const value = { branding, attendantMode };
      // The images' addresses are those of the sandbox itself, so a copy from another port is out of date.
      const version = createHash('sha1')
        .update(JSON.stringify([headers.get('Host'), value]))
        .digest('hex');
      return { validated: true, versioned: body.validate.version === version ? undefined : { version, value } };
    },
  ),

  post('anonymous/branding/get-theme-by-id', { themeId: 'number' }, ({ data, body }) =>
    data.themes.find(({ id }) => id === body.themeId),
  ),

  post('anonymous/branding/get-onelink-url', { mobileAppId: 'text' }, ({ data, body }) => ({
    onelinkUrl: data.branding.brands.find(({ mobile_app_id }) => mobile_app_id === body.mobileAppId)?.onelink_url,
  })),

  get('anonymous/lottie-animations/get-active-lottie-animations', ({ data }) => data.animations),

  get('anonymous/integration/get-all', ({ data }) => data.integrations),
];
