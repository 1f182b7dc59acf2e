import { useIsFocused } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MapView } from './index';

jest.unmock('@/sdk/maps');
jest.mock('react-native-maps', () => ({ __esModule: true, default: 'NativeMap' }));
jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn(() => true) }));

const REGION = { latitude: 43, longitude: -89, latitudeDelta: 1, longitudeDelta: 1 };

test('a map that is left while it loads begins anew, and a loaded one stays', () => {
  const draw = () => (
    <MapView accessibilityLabel="Sites" height={200} initialRegion={REGION} onRegionChangeComplete={() => {}} />
  );
  const setInFront = (isInFront: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    screen.rerender(draw());
  };

  render(draw());
  setInFront(false);
  expect(screen.queryByLabelText('Sites')).toBeNull();

  setInFront(true);
  fireEvent(screen.getByLabelText('Sites'), 'mapReady');
  setInFront(false);
  expect(screen.getByLabelText('Sites')).toBeOnTheScreen();
});
