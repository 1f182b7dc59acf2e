import { expect, lookAround, test } from './journey';

/** Attendants sign in on the tablet that stands at a site. */
test.use({
  viewport: { width: 1180, height: 820 },
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

test('an attendant signs in with a PIN, finds the tools of the site, and signs out', async ({ page }) => {
  const enterPin = async (pin: string) => {
    for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
  };

  await page.goto('/');
  await page.getByRole('button', { name: 'Attendant Login' }).click();
  await lookAround(page);
  await enterPin('9999');
  await expect(page.getByText(/incorrect|invalid/i)).toBeVisible();
  await lookAround(page);

  // The attendant app comes on demand, and the connection may have gone by then.
  await page.route('**/AttendantApp*', route => route.abort(), { times: 1 });
  await enterPin('1234');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByText('Look Up Existing Customer')).toBeVisible();

  await page.getByRole('button', { name: 'Attendant mode overflow menu button' }).click();
  await page.getByRole('menuitem', { name: 'Logout' }).click();
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(page.getByRole('button', { name: 'Attendant Login' })).toBeVisible();
});
