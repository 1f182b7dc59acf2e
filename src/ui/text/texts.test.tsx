import { PHONE, renderWithTheme, TABLET } from '@test/renderWithTheme';
import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { EkText } from './EkText';
import { EkTitle } from './EkTitle';
import { ZudText } from './ZudText';
import { ZudTextBase } from './ZudTextBase';
import { ZudTextOld } from './ZudTextOld';

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each<[string, ReactElement, object, object]>([
  ['text without a type', <ZudTextBase key="1">Hi</ZudTextBase>, [14, 16], [16, 20]],
  ['medium text', <ZudText.BodyMd key="2">Hi</ZudText.BodyMd>, [16, 24], [18, 28]],
  ['small text', <ZudText.BodySm key="3">Hi</ZudText.BodySm>, [14, 24], [16, 24]],
  ['a heading', <ZudText.H5 key="4">Hi</ZudText.H5>, [24, 32], [24, 32]],
  [
    'a line height of its own',
    <ZudText.BodyMd key="5" lineHeight={20}>
      Hi
    </ZudText.BodyMd>,
    [16, 20],
    [18, 20],
  ],
])('%s has its size on phones and on tablets', (_, text, onPhone, onTablet) => {
  const sizes = [PHONE, TABLET].map(window => {
    const { unmount } = renderWithTheme(text, { window });
    const { fontSize, lineHeight } = styleOf('Hi');
    unmount();
    return [fontSize, lineHeight];
  });
  expect(sizes).toEqual([onPhone, onTablet]);
});

test('font, size and colour of a text come from its type, whatever its style says', () => {
  renderWithTheme(
    <ZudText.BodyMd fontWeight="bold" style={{ fontSize: 99, color: 'red', marginTop: 3 }}>
      Hi
    </ZudText.BodyMd>,
  );
  expect(styleOf('Hi')).toMatchObject({ fontFamily: 'Roboto-Bold', fontSize: 16, color: '#1c4da1', marginTop: 3 });
});

test('a disabled text is half as strong', () => {
  renderWithTheme(<ZudText.BodyMd disabled>Hi</ZudText.BodyMd>);
  expect(styleOf('Hi').color).toBe('#8ea6d0');
});

test.each<[string, ReactElement, object]>([
  ['no size', <EkText key="1">Hi</EkText>, { fontSize: 15.75, fontFamily: 'Titillium-Regular', color: '#000' }],
  [
    'a size before the one of the style',
    <EkText key="2" size={16} style={{ fontSize: 20 }}>
      Hi
    </EkText>,
    { fontSize: 18 },
  ],
  [
    'a line height',
    <EkText key="3" style={{ lineHeight: 20 }}>
      Hi
    </EkText>,
    { lineHeight: 22.5 },
  ],
  [
    'a weight',
    <EkText key="4" style={{ fontWeight: '900' }}>
      Hi
    </EkText>,
    { fontFamily: 'Titillium-Bold', fontWeight: '500' },
  ],
  ['a title', <EkTitle key="5">Hi</EkTitle>, { fontSize: 22.5, fontFamily: 'Titillium-Bold' }],
  [
    'an old text',
    <ZudTextOld key="6" style={{ fontWeight: '600' }}>
      Hi
    </ZudTextOld>,
    { fontFamily: 'Titillium-Medium', fontWeight: '600' },
  ],
])('in a family that looks small: %s', (_, text, style) => {
  renderWithTheme(text, { theme: { font_key: 'Titillium' } });
  expect(styleOf('Hi')).toMatchObject(style);
});
