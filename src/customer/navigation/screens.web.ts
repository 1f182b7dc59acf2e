import { loadLater } from '@/features/navigation/loadLater';

/** The browser fetches the later screens in a file of their own, as soon as the start is done. */
export const screens = loadLater(() => import('./laterScreens'));
