import { splitName } from './splitName';

test.each([
  ['Mary Ann Smith', 'Mary Ann', 'Smith'],
  ['Cher', 'Cher', ''],
  [' Marcus  Ember ', 'Marcus', 'Ember'],
  ['', '', ''],
])('%j', (name, firstName, lastName) => expect(splitName(name)).toEqual({ firstName, lastName }));
