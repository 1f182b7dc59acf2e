import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TEST_IDS } from '@/core';
import themeFonts from '@/sdk/fonts/themeFonts';
import { openLink } from '@/sdk/links';
import { EkRichText } from './EkRichText';
import { fixInlineSpacing } from './fixInlineSpacing';

jest.mock('@/sdk/links', () => ({ openLink: jest.fn(async () => {}) }));

const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);

test.each([
  ['<strong>a</strong> <em>b</em>', '<strong>a</strong>~~ <em>b</em>'],
  ['a <em>b</em>', 'a~ <em>b</em>'],
  ['<strong>a</strong>\n b', '<strong>a</strong>~ b'],
  ['a <ul>', 'a~ <ul>'],
  ['a <b>b</b> <i>c</i> d', 'a <b>b</b> <i>c</i> d'],
])('blanks around inline elements are kept: %s', (html, fixed) =>
  expect(fixInlineSpacing(html).replaceAll('\u200B', '~')).toBe(fixed),
);

test.each([
  ['color: var(--zud-color-primary);', '#1c4da1'],
  ['color: var(--zud-color-secondary);', '#c14445'],
  ['color: var(--zud-color-white);', '#FFF'],
  ['color: red', '#1c4da1'],
  ['', '#1c4da1'],
])('a span of style "%s" is written in %s', (style, color) => {
  renderWithTheme(<EkRichText html={`<p>Plain <span style="${style}">marked</span></p>`} />);
  expect(styleOf('marked').color).toBe(color);
});

test('paragraphs take their size from the text scale and their alignment from the editor', () => {
  renderWithTheme(<EkRichText html='<h3 class="ql-align-center">Wash often</h3><p>Drive</p>' />);
  expect(styleOf('Wash often')).toMatchObject({ fontSize: 20, lineHeight: 22, textAlign: 'center' });
  expect(styleOf('Drive')).toMatchObject({ fontSize: 14, lineHeight: 16, color: '#000' });
});

test.each([
  ['<p>Wash <em>often</em></p>', 'RegularItalic'],
  ['<p>Wash <strong><em>often</em></strong></p>', 'BoldItalic'],
  ['<p>Wash <em>very <strong>often</strong></em></p>', 'BoldItalic'],
  ['<p>Wash <strong>often</strong></p>', 'Bold'],
])('a piece of %s is written in the face %s of the theme', (html, face) => {
  renderWithTheme(<EkRichText html={html} />);
  const { fontFamily, fontStyle = 'normal' } = styleOf('often');
  expect([fontFamily, fontStyle]).toEqual([`Roboto-${face}`, 'normal']);
  expect(themeFonts).toHaveProperty([fontFamily]);
});

test('list items are numbered by level', () => {
  const items = [0, 1, 1, 0, 1].map(level => `<li class="ql-indent-${level}">Step</li>`).join('\n');
  renderWithTheme(<EkRichText html={`<ol>${items}</ol>`} />);

  const counts = screen.getAllByTestId(TEST_IDS.RichText_EkText_IndentedCount);
  expect(counts.map(count => count.props.children)).toEqual(['1) ', '1) ', '2) ', '2) ', '3) ']);
  const [, ...rows] = screen.getAllByTestId(TEST_IDS.RichText_View_Children);
  expect(rows.map(row => StyleSheet.flatten(row.props.style).paddingLeft)).toEqual([15, 40, 40, 15, 40]);
});

test('a line break is an empty line', () => {
  renderWithTheme(<EkRichText html="<p>One<br>Two</p>" />);
  expect(StyleSheet.flatten(screen.getByTestId(TEST_IDS.RichText_View_Container).props.style).height).toBe(18);
});

test('a link leaves the app, and never leads to a place inside it', () => {
  renderWithTheme(
    <EkRichText html='<p>Read <a href="https://example.com/terms">the terms</a>, <a href="dunbrisk://pay">pay</a></p>' />,
  );
  fireEvent.press(screen.getByText('pay'));
  fireEvent.press(screen.getByText('the terms'));
  expect(jest.mocked(openLink).mock.calls).toEqual([['https://example.com/terms']]);
});

test('no text draws nothing', () => {
  renderWithTheme(<EkRichText />);
  expect(screen.queryByText(/./)).toBeNull();
});
