import { useEffect, useState } from 'react';
import { ErrorUtility, useConfiguration } from '@/core';
import { isConnected } from '@/sdk/network';
import { NoConnectionMessage } from './NoConnectionMessage';

/** Says so while the device has no network. Closed by hand, it comes back with the next look. */
export function InternetConnectivityHandler() {
  const { currentState } = useConfiguration().app;
  // Nothing is drawn until there is something to say.
  const [visible, setVisible] = useState<boolean>();

  useEffect(() => {
    if (currentState !== 'active') return;

    const check = () => {
      isConnected().then(
        connected => setVisible(shown => (connected ? shown && false : true)),
        error => ErrorUtility.captureError(error),
      );
    };
    check();
    const timer = setInterval(check, CHECK_MS);
    return () => clearInterval(timer);
  }, [currentState]);

  return visible !== undefined && <NoConnectionMessage visible={visible} onClose={() => setVisible(false)} />;
}

const CHECK_MS = 5000;
