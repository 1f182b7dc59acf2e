import { isValidLicensePlateState, states } from './states';

test('there are fifty states and the capital', () => expect(new Set(states.map(state => state.value)).size).toBe(51));

test.each([
  ['DC', true],
  ['WY', true],
  ['PR', false],
  ['ca', false],
  ['', false],
])('%j issues plates: %s', (state, valid) => expect(isValidLicensePlateState(state)).toBe(valid));
