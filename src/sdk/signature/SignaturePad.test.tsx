import { render, screen } from '@testing-library/react-native';
import { SignaturePad } from './SignaturePad';

jest.mock('react-native-signature-canvas', () => () => null);

test('a screen reader finds the pad, and says how to draw on it', async () => {
  render(<SignaturePad backgroundImage="data:," description="Signature" onConfirm={() => {}} />);
  expect(await screen.findByLabelText(/^Signature.*hold, then draw/)).toHaveProp('accessible', true);
});
