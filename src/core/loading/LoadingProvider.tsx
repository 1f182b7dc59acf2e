import { type PropsWithChildren, useState } from 'react';
import { LoadingContextProvider } from './LoadingContext';
import { NonBlockingLoading } from './NonBlockingLoading';

/** Covers the app with a loader until something below it is ready to be seen (`PauseLoading`). */
export function LoadingProvider({ children }: PropsWithChildren) {
  const [loading, setLoading] = useState(true);
  const [forced, setLoadingForce] = useState(false);
  const [loadingText, setLoadingText] = useState<string>();
  const [disablePointerEvents, setDisablePointerEvents] = useState(false);

  return (
    <LoadingContextProvider value={{ loading, setLoading, setLoadingForce, setLoadingText, setDisablePointerEvents }}>
      <NonBlockingLoading
        loading={loading || forced}
        loadingText={loadingText}
        disablePointerEvents={disablePointerEvents}
      >
        {children}
      </NonBlockingLoading>
    </LoadingContextProvider>
  );
}
