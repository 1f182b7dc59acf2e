import { getRoute } from '@test/getRoute';
import { inAttendantApp } from '@test/inAttendantApp';
import { press } from '@test/press';
import { sandbox } from '@test/sandbox';
import { render, screen, waitFor } from '@testing-library/react-native';
import { CaptureVehicleImageScreen } from '@/attendant/boards/CaptureVehicleImageScreen';

jest.mock('@/sdk/camera', () => jest.requireActual('@/sdk/camera/cameraForTests'));

async function takePhoto(params?: object) {
  render(<CaptureVehicleImageScreen />, { wrapper: inAttendantApp('attendant', { params }) });
  await press('Capture vehicle image');
}

test('a photo at a gate becomes a session there, which is served', async () => {
  await takePhoto({ laneId: '22' });

  await waitFor(() => expect(getRoute()).toEqual(['Home', { showSessionStatusPicker: true }]));
  expect(sandbox.data.tunnelSessions).toMatchObject([{ laneId: '22', seen: { licensePlateNumber: 'ABC123' } }]);
});

test('a photo without a plate, or one that cannot be read, makes a session all the same', async () => {
  sandbox.failNext('ocr/process-image-with-plate-recognizer', 500);
  await takePhoto();

  await waitFor(() => expect(getRoute()[0]).toBe('Home'));
  expect(sandbox.requests.find(({ path }) => path.endsWith('create-session'))?.body).toEqual({
    imageUrl: expect.any(String),
    locationId: 'site-2',
    processInterior: false,
  });
});

test.each([
  ['aws-s3/create-base64-image-file', 'There was an error capturing the image, please try again.'],
  ['tunnel-session-management/create-session', 'There was an error creating the session, please try again'],
])('when %s fails, another photo can be taken', async (path, message) => {
  sandbox.failNext(path, 500);
  await takePhoto();

  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(getRoute()[0]).toBe('Here');
  expect(sandbox.data.tunnelSessions).toEqual([]);
});
