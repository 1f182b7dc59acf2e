import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { LoopingSlides } from './LoopingSlides';

test('a pressed slide keeps the touch while the slides move on by themselves, and loses it to a swipe', () => {
  render(<LoopingSlides items={['One', 'Two']} getKey={String} renderItem={item => <Text>{item}</Text>} />);
  const slides = screen.UNSAFE_getByType(ScrollView);
  const isTouchKept = () => {
    const stopPropagation = jest.fn();
    fireEvent(slides, 'scrollShouldSetResponderCapture', { stopPropagation });
    return stopPropagation.mock.calls.length > 0;
  };

  expect(isTouchKept()).toBe(true);
  fireEvent(slides, 'scrollBeginDrag');
  expect(isTouchKept()).toBe(false);
  fireEvent(slides, 'scrollEndDrag');
  expect(isTouchKept()).toBe(true);
});
