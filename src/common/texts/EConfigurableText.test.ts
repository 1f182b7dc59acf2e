import { EConfigurableText } from './EConfigurableText';

test.each([
  ['KioskCashMachineQRCodeStep1', 'KIOSK_CASH_MACHINE_QR_CODE_STEP_1'],
  ['StartAWashButton', 'START_A_WASH_BUTTON'],
  ['AmWizardHomeSubheaderAvdGuest', 'AM_WIZARD_HOME_SUBHEADER_AVD_GUEST'],
  ['SignInSubHeader', 'SIGN_IN_SUBHEADER'],
  ['KioskBarcodeScanErrorSubheader', 'KIOSK_BARCODE_SCAN_ERROR_SUB_HEADER'],
  ['CcAddEditFormText', "'CC_ADD_EDIT_FORM_TEXT"],
  ['VOvevCheckoutHeader', 'I_WASH_CHECKOUT_HEADER'],
] as const)('%s is found under the name that the server uses', (member, name) =>
  expect(EConfigurableText[member]).toBe(name),
);

test('no two texts share a name', () => {
  const names = Object.values(EConfigurableText);
  expect(new Set(names).size).toBe(names.length);
});
