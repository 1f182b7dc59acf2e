import { inAttendantApp } from '@test/inAttendantApp';
import { inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { AttendantAppNavigator } from '@/attendant/navigation/AttendantAppNavigator';
import { EConfigurableText } from '@/common';
import { RootNavigator } from '@/customer/navigation/RootNavigator';

/** Who is signed in, what they press from their home on, and a button that stands there. */
test.each<[screen: string, as: string, way: (string | RegExp)[], button: string]>([
  ['the home', 'new', [], 'Join Now'],
  ['the wash tab', 'new', ['Wash'], 'Pay Per Wash'],
  ["the staff's home", 'attendant', [], 'Session Management'],
  ["a car's home", 'attendant', ['Session Management', /Nora N\./], 'SELECT WASH'],
])('a tenant that has saved its texts empty has a word on every button of %s', async (_, as, way, button) => {
  const { branding, attendantMode } = sandbox.data;
  branding.configurableTexts = Object.values(EConfigurableText).map((name, id) => ({ id, name, value__c: '' }));
  for (const option of branding.menuOptions) option.display_name__c = '';
  for (const option of attendantMode.wizardOptions) {
    Object.assign(option, { button_text: '', avd_button_text: '' });
  }
  sandbox.lane.arrive('new');

  if (as === 'attendant') render(<AttendantAppNavigator />, { wrapper: inAttendantApp(as) });
  else render(<RootNavigator />, { wrapper: inCustomerApp(as) });
  for (const name of way) await press(name);
  await screen.findByRole('button', { name: button });
  expect(screen.getAllByRole('button', { name: /\S/ })).toHaveLength(screen.getAllByRole('button').length);
});
