import { test } from './signedInJourney';
test.use({ signedInAs: 'attendant@dunbrisk.test', permissions: ['geolocation'], geolocation: { latitude: 43.0571, longitude: -89.3266 } });
for (const [name, viewport] of Object.entries({ tablet: { width: 1180, height: 820 }, phone: { width: 390, height: 844 } })) {
  test(`look ${name}`, async ({ page, sandbox }) => {
    await page.setViewportSize(viewport);
    page.on('console', m => ['error', 'warning'].includes(m.type()) && console.log(name, m.text().slice(0, 300)));
    sandbox.data.attendantMode.configuration.auto_nav_to_attendant_mode_on_login = true;
    const lane = sandbox.lane;
    const member = lane.arrive('member'); const fam = lane.arrive('family'); lane.arrive({ plate: 'RTE151' }); lane.arrive('gus', undefined, { offer: { id: 'o1', headline: 'First month free' }, sessionRealTimeOfferStatusId: 1 }); const n = lane.arrive('new', undefined, { isSuspicious: true });
    lane.moveOn(member); lane.moveOn(fam); lane.enterTunnel(n); const w = lane.arrive({ plate: 'DONE1' }); lane.enterTunnel(w); lane.leave(w);
    const b = lane.arrive({ plate: 'BAIL1' }, undefined, { statusId: 8 });
    await page.goto('/');
    await page.waitForFunction(() => (globalThis as any).nav?.isReady?.(), undefined, { timeout: 60000 });
    await page.waitForTimeout(3000);
    await page.screenshot({ path: `/tmp/hubshots/${name}-home.png` });
    await page.evaluate(() => (globalThis as any).nav.navigate('AttendantWizard', { screen: 'AutomatedVehicleDetection' }));
    await page.waitForTimeout(5000);
    await page.screenshot({ path: `/tmp/hubshots/${name}-board.png` });
    await page.getByText('COMPLETED').click();
    await page.waitForTimeout(1500);
    await page.screenshot({ path: `/tmp/hubshots/${name}-completed.png` });
    await page.getByText('ACTIVE', { exact: true }).click();
    await page.waitForTimeout(1000);
    await page.getByRole('button', { name: /Capture, / }).first().click();
    await page.waitForTimeout(800);
    await page.screenshot({ path: `/tmp/hubshots/${name}-capture.png` });
  });
}
