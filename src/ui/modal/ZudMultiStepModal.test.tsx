import { renderWithTheme, TABLET } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type ZudModalStep, ZudMultiStepModal } from './ZudMultiStepModal';

const steps: ZudModalStep[] = ['Count', 'Check', 'Close'].map(name => ({
  content: () => <Text>{name} the drawer</Text>,
  actionsConfig: ({ goToNextStep, goToPrevStep }) => ({
    actions: [
      { label: 'Back', onPress: goToPrevStep },
      { label: 'Next', onPress: goToNextStep },
    ],
  }),
}));

test.each([
  ['starts again when it is opened anew', false, 'Count the drawer'],
  ['opens at the step where it was closed when asked to', true, 'Close the drawer'],
])('%s', (_, saveStepOnClose, shown) => {
  const modal = (visible: boolean) => (
    <ZudMultiStepModal steps={steps} visible={visible} saveStepOnClose={saveStepOnClose} />
  );
  const { rerender } = renderWithTheme(modal(true), { window: TABLET });
  // Neither end can be passed.
  for (const label of ['Back', 'Next', 'Next', 'Next']) fireEvent.press(screen.getByText(label));
  expect(screen.getByText('Close the drawer')).toBeTruthy();

  rerender(modal(false));
  rerender(modal(true));
  expect(screen.getByText(shown)).toBeTruthy();
});
