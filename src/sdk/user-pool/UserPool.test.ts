import { UserPool } from './UserPool';

test.each([
  ['the address that the build names', 'https://sign-in.test', 'https://sign-in.test'],
  ['that of its region where the build names none', '', 'https://cognito-idp.us-east-2.amazonaws.com/'],
])('the service is asked at %s', async (_, endpoint, address) => {
  const fetchMock = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  await new UserPool({ userPoolId: 'us-east-2_sample', clientId: 'app', endpoint }).resendConfirmationCode('ann');
  expect(fetchMock).toHaveBeenCalledWith(address, expect.anything());
});
