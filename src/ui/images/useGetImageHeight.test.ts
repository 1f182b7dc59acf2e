import { act, renderHook } from '@testing-library/react-native';
import { getImageSize, type ImageSize } from '@/sdk/image-size';
import { useGetImageHeight } from './useGetImageHeight';

test('the height follows the image and the width; the size of an earlier image counts no more', async () => {
  const answers: Record<string, (size: ImageSize) => void> = {};
  jest
    .mocked(getImageSize)
    .mockImplementation(uri => new Promise(resolve => Object.assign(answers, { [uri]: resolve })));

  const { result, rerender } = renderHook(
    ({ uri, width }: { uri: string; width: number }) => useGetImageHeight(uri, width),
    {
      initialProps: { uri: 'first', width: 300 },
    },
  );
  expect(result.current).toBeUndefined();

  rerender({ uri: 'second', width: 300 });
  await act(async () => answers.second?.({ width: 400, height: 200 }));
  await act(async () => answers.first?.({ width: 100, height: 100 }));
  expect(result.current).toBe(150);

  rerender({ uri: 'second', width: 200 });
  expect(result.current).toBe(100);
});
