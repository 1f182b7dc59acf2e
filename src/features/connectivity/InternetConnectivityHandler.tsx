import { useEffect, useState } from 'react';
import { ErrorUtility, useConfiguration } from '@/core';
import { isConnected } from '@/sdk/network';
import { NoConnectionMessage } from './NoConnectionMessage';

/** Says so while the device has no network. Closed by hand, it comes back with the next look. */
export function InternetConnectivityHandler() {
  const { currentState } = useConfiguration().app;
  const [visible, setVisible] = useState(false);

  useEffect(() => {
    if (currentState !== 'active') return;

    const check = () => {
      isConnected().then(
        connected => setVisible(!connected),
        error => ErrorUtility.captureError(error),
      );
    };
    check();
    const timer = setInterval(check, CHECK_MS);
    return () => clearInterval(timer);
  }, [currentState]);

  return visible && <NoConnectionMessage onClose={() => setVisible(false)} />;
}

const CHECK_MS = 5000;
