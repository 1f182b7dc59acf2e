import { Linking } from 'react-native';

/** The addresses by which the system calls the app. In a browser that of the page is the only one. */
export const incomingLinks = {
  /** The one that has started the app, if any. */
  getFirst: () => Linking.getInitialURL(),

  /** Those that arrive while the app runs. */
  subscribe(listener: (address: string) => void) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
