import { getProperArticle } from './getProperArticle';

test.each([
  ['Orbit', 'an'],
  ['Union', 'an'],
  ['orbit', 'an'],
  ['Dunbrisk', 'a'],
  ['9th Street', 'a'],
  ['', 'a'],
])('before "%s" stands "%s"', (word, article) => expect(getProperArticle(word)).toBe(article));
