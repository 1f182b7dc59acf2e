import { ThemeForTests } from '@test/renderWithTheme';
import { renderHook } from '@testing-library/react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from './useConfigurableText';

test.each<[saved: string, texts: Record<string, string | null>, label: string, paragraph: string]>([
  ['a text', { JOIN_BUTTON: 'Join Us' }, 'Join Us', 'Join Us'],
  ['none', {}, 'Join Now', 'Join Now'],
  ['null', { JOIN_BUTTON: null }, 'Join Now', 'Join Now'],
  ['nothing', { JOIN_BUTTON: '' }, 'Join Now', ''],
  ['an emptied rich text', { JOIN_BUTTON: '<p><br></p>' }, 'Join Now', ''],
])('a tenant that has saved %s', (_, texts, label, paragraph) => {
  const { result } = renderHook(useConfigurableText, {
    wrapper: ({ children }) => <ThemeForTests texts={texts}>{children}</ThemeForTests>,
  });
  expect(result.current(EConfigurableText.JoinButton, 'Join Now')).toBe(label);
  expect(result.current(EConfigurableText.JoinButton, 'Join Now', 'mayBeEmpty')).toBe(paragraph);
});
