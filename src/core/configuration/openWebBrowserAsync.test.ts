import { encodeRawCharacters } from './openWebBrowserAsync';

test.each([
  ['https://dunbrisk.test/a%2Fb?next=%26', 'https://dunbrisk.test/a%2Fb?next=%26'],
  ['https://dunbrisk.test/%252F', 'https://dunbrisk.test/%252F'],
  ['https://dunbrisk.test/été & 100%', 'https://dunbrisk.test/%C3%A9t%C3%A9%20&%20100%25'],
])('%s is opened as %s', (address, opened) => expect(encodeRawCharacters(address)).toBe(opened));
