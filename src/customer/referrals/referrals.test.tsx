import { getRoute, inCustomerApp } from '@test/inCustomerApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { EConfigurableText } from '@/common';
import { copyText } from '@/sdk/clipboard';
import { EkReferralActivityScreen } from './EkReferralActivityScreen';
import { EkReferralsScreen } from './EkReferralsScreen';

jest.mock('@/sdk/clipboard', () => ({ copyText: jest.fn(async () => true) }));
const { generalInformation } = sandbox.data.branding;

const open = () => render(<EkReferralsScreen />, { wrapper: inCustomerApp() });

test('a friend gets the code by hand or in a message', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  open();
  await press('Copy Code');
  expect(copyText).toHaveBeenCalledWith('WASH1002');
  expect(await screen.findByText('Referral code copied')).toBeOnTheScreen();

  await press('Share');
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/my code WASH1002 we both get \$5\.00 off/) }),
    { subject: '$5.00 off your car wash', dialogTitle: '$5.00 off your car wash' },
  );
  await press('Referral Activity');
  expect(getRoute()).toEqual(['ReferralRoot', { screen: 'ReferralActivity' }]);
});

test.each([
  ['an Ulmora Membership', { name: 'Ulmora', referral_discount__c: 5 }, 'a $5.00 credit on your next bill when you'],
  ['a membership', { name: '', referral_discount__c: 0 }, 'a $0 credit on your next bill when you'],
])('the offer reads well for %s', async (membership, info, credit) => {
  sandbox.data.branding.brands = [];
  Object.assign(sandbox.data.branding.generalInformation, info satisfies Partial<typeof generalInformation>);
  open();
  expect(await screen.findByText(`Get ${credit} get a friend to sign up for ${membership}!`)).toBeOnTheScreen();
});

test('a tenant fills in its own words once each', async () => {
  sandbox.data.branding.configurableTexts.push({
    name: EConfigurableText.TellAFriendDescription,
    value__c: '$[ReferralDiscount] and [ReferralDiscount]',
  } as (typeof sandbox.data.branding.configurableTexts)[number]);
  open();
  expect(await screen.findByText('$5.00 and [ReferralDiscount]')).toBeOnTheScreen();
});

test('nobody is promised anything at a site that takes no part', async () => {
  for (const site of sandbox.data.sites) site.allow_refer_a_friend = false;
  open();
  expect(await screen.findByText(/not currently processing/)).toBeOnTheScreen();
});

test('what friends have earned adds up, also when it comes at the second try', async () => {
  const [first, second] = sandbox.data.referrals;
  if (first && second) sandbox.data.referrals.push({ ...first, id: 3, discount__c: null });
  if (first) first.discount__c = 10.1;
  if (second) second.discount__c = 2.2;
  sandbox.failNext('current-user-referral-activity', 500);
  render(<EkReferralActivityScreen />, { wrapper: inCustomerApp() });
  await press('Try again');

  expect(await screen.findByText('12.3')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Redeemed/).map(({ props }) => [props.children].flat().join(''))).toEqual([
    'Redeemed $10.10',
    'Redeemed $2.20',
    'Redeemed $0',
  ]);
});

test('who has brought nobody yet is shown the way', async () => {
  render(<EkReferralActivityScreen />, { wrapper: inCustomerApp('family') });
  expect(await screen.findByText(/Refer a friend today and earn \$5\.00 off/)).toBeOnTheScreen();
  await press('Refer a Friend');
  expect(getRoute()).toEqual(['Root']);
});
