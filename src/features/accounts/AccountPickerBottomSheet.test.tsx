import { createSandbox } from '@sandbox/createSandbox';
import { ThemeForTests } from '@test/renderWithTheme';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EAccountApproach, EAccountType } from '@/common';
import { BrandingContextProvider, ModalContext, type ModalContextValue, selectBranding } from '@/core';
import { BottomSheetContext } from '@/ui';
import type { AccountOverview } from './AccountOverview';
import { AccountPickerBottomSheet } from './AccountPickerBottomSheet';

const { branding } = createSandbox().data;

type Picker = ComponentProps<typeof AccountPickerBottomSheet>;

const closeBottomSheetModal = jest.fn();
const showError = jest.fn();
const operations = {
  selectAccount: jest.fn(),
  setIsViewAll: jest.fn(),
  updateAccount: jest.fn(async () => {}),
  createAccount: jest.fn(async () => {}),
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

function open(props: Partial<Picker> = {}, texts = {}) {
  render(
    <ThemeForTests texts={texts}>
      <BrandingContextProvider value={selectBranding({ branding }, [], 'dunbrisk')}>
        <ModalContext value={{ showError } as Partial<ModalContextValue> as ModalContextValue}>
          <BottomSheetContext value={{ closeBottomSheetModal } as never}>
            <AccountPickerBottomSheet
              accounts={[own, shared]}
              selectedAccount={selected}
              isPrimaryAccountHolder
              allowEdit
              {...operations}
              {...props}
            />
          </BottomSheetContext>
        </ModalContext>
      </BrandingContextProvider>
    </ThemeForTests>,
  );
}

const overview: AccountOverview = {
  external_id__c: 'own',
  isPrimary: true,
  primaryAccountHolderName: 'Fay',
  isMemberAccount: false,
  canDeleteAccount: true,
  accountApproach: EAccountApproach.ChargePerVehicleMulti,
};
const own = { ...overview, name: 'Family' };
const shared = { ...overview, external_id__c: 'shared', name: null, isPrimary: false, primaryAccountHolderName: 'Gus' };
const selected = {
  id: 1,
  external_id__c: 'own',
  name: 'Family',
  account_approach__c: EAccountApproach.ChargePerVehicleMulti,
  account_type__c: EAccountType.Standard,
};

const rows = () => screen.getAllByRole('radio');
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a chosen account is selected, and the vehicles of all accounts are left', () => {
  open({ isViewAll: true });
  fireEvent.press(screen.getByText('My Garage'));
  expect(operations.setIsViewAll).toHaveBeenCalledWith(false);
  expect(operations.selectAccount).toHaveBeenCalledWith('shared');
  expect(closeBottomSheetModal).toHaveBeenCalled();
});

test('the vehicles of all accounts can be chosen, which selects none', () => {
  open();
  fireEvent.press(screen.getByText('View vehicles for all garages'));
  expect(operations.setIsViewAll).toHaveBeenCalledWith(true);
  expect(operations.selectAccount).not.toHaveBeenCalled();
});

test("accounts are named in the tenant's words, and those of others tell their owner", () => {
  open({}, { ACCOUNT_TEXT_REPLACEMENT_SINGULAR: 'Car' });
  expect(screen.getByText('My Car')).toBeTruthy();
  expect(screen.getByText('Owner: Gus')).toBeTruthy();
});

test('the owner of an account shown to an employee is the car wash', () => {
  open({ selectedAccount: { ...selected, account_type__c: EAccountType.Employee } });
  expect(screen.getByText(`Owner: ${branding.generalInformation.name}`)).toBeTruthy();
});

test('accounts of others are left out where only own ones can be edited', () => {
  open({ onlyShowEditable: true, showViewAll: false });
  expect(rows()).toHaveLength(1);
});

test('nothing can be chosen or added before the accounts are there', () => {
  open({ accounts: undefined });
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(screen.queryByText('Add Garage')).toBeNull();
});

describe('renaming', () => {
  const startRenaming = (name: string) => {
    press('Rename');
    fireEvent.changeText(screen.getByLabelText('Enter garage nickname*'), name);
  };

  test.each([
    ['the vehicles of all accounts are shown', { isViewAll: true }],
    ['someone else holds the account', { isPrimaryAccountHolder: false }],
  ])('is not offered while %s', (_, props) => {
    open(props);
    expect(screen.queryByLabelText('Rename')).toBeNull();
  });

  test('sends the name as it was typed', async () => {
    open();
    startRenaming(' Milligans ');
    await act(async () => press('Save'));
    expect(operations.updateAccount).toHaveBeenCalledWith({ name: ' Milligans ' }, 'own');
    expect(screen.getByLabelText('Rename')).toBeTruthy();
  });

  test('to the same name asks nothing of the server', async () => {
    open();
    startRenaming('Family');
    await act(async () => press('Save'));
    expect(operations.updateAccount).not.toHaveBeenCalled();
    expect(screen.getByLabelText('Rename')).toBeTruthy();
  });

  test('needs a name', () => {
    open();
    startRenaming('');
    expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  });

  test('that fails says so and leaves the old name', async () => {
    operations.updateAccount.mockRejectedValueOnce(new Error('offline'));
    open();
    startRenaming('Milligans');
    await act(async () => press('Save'));
    expect(showError).toHaveBeenCalledWith(expect.stringContaining('There was an error updating your account name.'));
    expect(screen.queryByText('Milligans')).toBeNull();
  });
});

test.each([
  ['', false],
  [' after a failure, which is shown,', true],
])('adding an account closes the sheet%s', async (_, fails) => {
  if (fails) operations.createAccount.mockRejectedValueOnce(new Error('offline'));
  open();
  press('Add Garage');
  fireEvent.changeText(screen.getByLabelText('Enter garage nickname*'), 'Cabin');
  await act(async () => press('Create Garage'));
  expect(operations.createAccount).toHaveBeenCalledWith('Cabin');
  expect(showError).toHaveBeenCalledTimes(fails ? 1 : 0);
  expect(closeBottomSheetModal).toHaveBeenCalled();
});
