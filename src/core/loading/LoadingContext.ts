import { initializeContext } from '@/core/state/initializeContext';

interface LoadingContextValue {
  loading: boolean;
  setLoading: (loading: boolean) => void;
  /** Shows the overlay even while a screen pauses it. */
  setLoadingForce: (force: boolean) => void;
  setLoadingText: (text?: string) => void;
  setDisablePointerEvents: (disable: boolean) => void;
}

export const [LoadingContext, useLoadingContext, LoadingContextProvider] = initializeContext<LoadingContextValue>({
  debugName: 'Loading',
  createInitial: () => ({
    loading: false,
    setLoading: () => {},
    setLoadingForce: () => {},
    setLoadingText: () => {},
    setDisablePointerEvents: () => {},
  }),
});
