import { renderWithTheme } from '@test/renderWithTheme';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useWizardContext, type WizardContextValue } from './WizardContext';
import { WizardProvider } from './WizardProvider';
import type { WizardTab } from './WizardTab';

// The tenant's animations are not what is tested here.
jest.mock('@/core/loading/EkLoadingScreen', () => ({ EkLoadingScreen: () => null }));

const tabs: WizardTab[] = ['Plans', 'Add-Ons', 'Payment'].map(label => ({
  key: label.toUpperCase(),
  label,
  component: <Text>{label} body</Text>,
}));

test('Next waits for the step to be complete and does not enter a disabled one', () => {
  const wizard = renderWizard();
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();

  act(() => {
    wizard().setCurrentStep(true);
    wizard().setStepByLabel('ADD-ONS', { disabled: true });
  });
  fireEvent.press(screen.getByText('Next'));
  expect(screen.getByText('Plans body')).toBeTruthy();

  act(() => wizard().goForwardAndComplete());
  expect(screen.getByText('Payment body')).toBeTruthy();
});

test('an operation kept from before a move works on the step that is shown now', () => {
  const wizard = renderWizard();
  const { setCurrentStep } = wizard();
  act(() => wizard().goForward());
  act(() => setCurrentStep(true));
  expect(wizard().wizardTabs.map(({ isComplete }) => Boolean(isComplete))).toEqual([false, true, false]);
});

test('an operation kept from before a change finds the steps as they are now', () => {
  const wizard = renderWizard();
  const { getStepByLabel } = wizard();
  act(() => wizard().setStepByLabel('PLANS', { isComplete: true }));
  expect(getStepByLabel('Plans')?.isComplete).toBe(true);
});

test('a hidden step has no place, but can still be changed', () => {
  const wizard = renderWizard();
  act(() => wizard().goToStep('PAYMENT'));
  act(() => wizard().setStepByLabel('ADD-ONS', { hideTab: true }));

  expect(wizard().wizardTabs).toHaveLength(2);
  expect(wizard().getStepByLabel('Add-Ons')?.hideTab).toBe(true);
  expect(screen.getByText('Payment body')).toBeTruthy();
});

function renderWizard() {
  const values: WizardContextValue[] = [];
  renderWithTheme(
    <WizardProvider
      initialTabs={tabs}
      WizardController={({ children }) => {
        values.push(useWizardContext());
        return children;
      }}
    />,
  );
  return () => {
    const latest = values.at(-1);
    if (!latest) throw new Error('The wizard was not rendered');
    return latest;
  };
}
