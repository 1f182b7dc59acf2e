/** "an" or "a", as a word's first letter has it. */
export const getProperArticle = (word?: string | null) => (startsWithVowel(word) ? 'an' : 'a');

export const startsWithVowel = (word?: string | null) => /^[aeiou]/i.test(word ?? '');
