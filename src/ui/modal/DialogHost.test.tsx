import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { ZudBottomSheet } from '@/ui/bottom-sheet/ZudBottomSheet';
import { ZudMenu } from '@/ui/notices/ZudMenu';
import { DialogHost } from './DialogHost';
import { EkModal } from './EkModal';

jest.unmock('./Layer');

test.each<[string, (close: () => void, children: ReactNode) => ReactNode]>([
  [
    'a dialog',
    (close, children) => (
      <EkModal visible onClose={close}>
        {children}
      </EkModal>
    ),
  ],
  ['a sheet', (close, children) => <ZudBottomSheet onClose={close}>{children}</ZudBottomSheet>],
  [
    'a menu',
    (close, children) => (
      <ZudMenu visible anchor={<Text>Anchor</Text>} onDismiss={close}>
        {children}
      </ZudMenu>
    ),
  ],
])('screen readers find nothing below %s', async (_, renderOverlay) => {
  renderWithTheme(
    <DialogHost>
      <Text>Screen</Text>
      <Opener>{close => renderOverlay(close, <Text onPress={close}>Above</Text>)}</Opener>
    </DialogHost>,
  );
  expect(isRead('Screen')).toBe(true);

  fireEvent.press(screen.getByText('Open'));
  expect(await screen.findByText('Above', { includeHiddenElements: false })).toBeTruthy();
  expect(isRead('Screen')).toBe(false);

  fireEvent.press(screen.getByText('Above'));
  expect(isRead('Screen')).toBe(true);
});

test('of two dialogs they read the upper one alone', () => {
  const dialogs = (hasQuestion: boolean) => (
    <DialogHost>
      <EkModal visible>
        <Text>Refund</Text>
      </EkModal>
      <EkModal visible={hasQuestion}>
        <Text>Are you sure?</Text>
      </EkModal>
    </DialogHost>
  );
  const { rerender } = renderWithTheme(dialogs(true));
  expect([isRead('Refund'), isRead('Are you sure?')]).toEqual([false, true]);
  rerender(dialogs(false));
  expect(isRead('Refund')).toBe(true);
});

const isRead = (text: string) => Boolean(screen.queryByText(text, { includeHiddenElements: false }));

function Opener({ children }: { children: (close: () => void) => ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setIsOpen(true)}>Open</Text>
      {isOpen && children(() => setIsOpen(false))}
    </>
  );
}
