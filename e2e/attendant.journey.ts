import { expect, lookAround, test } from './journey';

/** Attendants sign in on the tablet that stands at a site. */
test.use({
  viewport: { width: 1180, height: 820 },
  permissions: ['geolocation'],
  geolocation: { latitude: 43.1012, longitude: -89.3521 },
});

test('an attendant signs in with a PIN, up to the door of the attendant app and back', async ({ page }) => {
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
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
