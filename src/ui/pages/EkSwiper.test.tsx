import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { TEST_IDS } from '@/core';
import { EkPageSwiper } from './EkPageSwiper';

const pages = ['One', 'Two', 'Three'].map(name => () => <Text>{name}</Text>);

const draw = (width = 400, isModal?: boolean) =>
  renderWithTheme(<EkPageSwiper pages={pages} isModal={isModal} />, { window: { width, height: 800 } });

const scroll = (event: 'scroll' | 'scrollEndDrag', x: number) =>
  fireEvent(screen.getByTestId(TEST_IDS.Swiper_ScrollView_Container), event, {
    nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width: 340, height: 500 } },
  });

test.each([
  ['a phone', 400, undefined, 340],
  ['a wide window', 700, undefined, 500],
  ['the window itself', 400, false, 400],
])('a page is as wide as its place in %s', (_, width, isModal, pageWidth) => {
  draw(width, isModal);
  const [page] = screen.getAllByTestId(TEST_IDS.Swiper_View_RenderItem);
  expect(StyleSheet.flatten(page?.props.style).width).toBe(pageWidth);
});

test('a button turns the page at once, and pages that pass by on the way do not count', () => {
  draw();
  expect(screen.queryByRole('button', { name: 'BACK' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));
  fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));
  expect(screen.getByLabelText('Page 3 of 3')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'NEXT' })).toBeNull();

  scroll('scroll', 100);
  scroll('scroll', 340);
  expect(screen.getByLabelText('Page 3 of 3')).toBeVisible();
});

test('after a button, a swipe turns the pages again', () => {
  draw();
  fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));
  scroll('scrollEndDrag', 520);
  expect(screen.getByLabelText('Page 3 of 3')).toBeVisible();
  scroll('scroll', -20);
  expect(screen.getByLabelText('Page 1 of 3')).toBeVisible();
});
