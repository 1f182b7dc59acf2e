import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text can be pasted now: browsers may refuse. */
export const copyText = (text: string) => setStringAsync(text);
