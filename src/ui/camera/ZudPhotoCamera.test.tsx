import { renderWithTheme } from '@test/renderWithTheme';
import { setAppState } from '@test/setAppState';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { use, useState } from 'react';
import { Button, Image, Text } from 'react-native';
import { ModalContext } from '@/core';
import { camerasForTests } from '@/sdk/camera/cameraForTests';
import { useCapturePhoto } from './useCapturePhoto';
import { ZudPhotoCamera } from './ZudPhotoCamera';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

const showError = jest.fn();

function PhotoScreen({ hasCamera = true, quality }: { hasCamera?: boolean; quality?: number }) {
  const { cameraRef, capturedPhoto, capturePhoto } = useCapturePhoto();
  const [picture, setPicture] = useState<string>();
  return (
    <>
      {hasCamera && <ZudPhotoCamera cameraRef={cameraRef} permissionsDeniedMessage="" imagePreview={capturedPhoto} />}
      <Button title="Take photo" onPress={async () => setPicture(await capturePhoto(quality))} />
      <Text>{picture}</Text>
    </>
  );
}

function TestScreen(props: Parameters<typeof PhotoScreen>[0]) {
  return (
    <ModalContext value={{ ...use(ModalContext), showError }}>
      <PhotoScreen {...props} />
    </ModalContext>
  );
}

const takePhoto = () => act(async () => fireEvent.press(screen.getByText('Take photo')));

test.each(['load', 'error'])(
  'a photo is handed over, and takes the place of the live picture after its "%s"',
  async end => {
    renderWithTheme(<TestScreen quality={0.2} />);
    await act(async () => {});
    await takePhoto();
    expect(camerasForTests.takePhoto).toHaveBeenLastCalledWith(0.2);
    expect(screen.getByText('data:image/jpeg;base64,AAAA')).toBeVisible();
    expect(screen.getByTestId('photo-camera')).toBeVisible();

    fireEvent(screen.UNSAFE_getByType(Image), end);
    expect(screen.queryByTestId('photo-camera')).toBeNull();
  },
);

test('the light goes on and off', async () => {
  renderWithTheme(<TestScreen />);
  await act(async () => {});
  const light = screen.getByRole('switch', { name: 'Light' });
  fireEvent.press(light);
  expect([camerasForTests.torch, light.props.accessibilityState.checked]).toEqual([true, true]);
  fireEvent.press(light);
  expect(camerasForTests.torch).toBe(false);
});

test('without a camera the user is told, and there is no photo', async () => {
  renderWithTheme(<TestScreen hasCamera={false} />);
  await takePhoto();
  expect(showError).toHaveBeenCalledWith('Camera or camera permissions not found.');
});

test('a camera that is allowed in the settings is there when the user comes back', async () => {
  Object.assign(camerasForTests, { permission: 'denied', answer: 'denied' });
  renderWithTheme(<TestScreen />);
  await act(async () => {});
  expect(screen.queryByTestId('photo-camera')).toBeNull();
  camerasForTests.permission = 'granted';
  await setAppState('active');
  expect(screen.getByTestId('photo-camera')).toBeVisible();
});
