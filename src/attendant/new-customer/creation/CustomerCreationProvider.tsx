import { type PropsWithChildren, useState } from 'react';
import { useLoadingModal } from '@/core';
import { useOneAtATime } from '@/ui';
import { CustomerCreationContextProvider } from './CustomerCreationContext';

export function CustomerCreationProvider({ children }: PropsWithChildren) {
  const { isBusy, run } = useOneAtATime();
  const [loadingText, setLoadingText] = useState('');
  useLoadingModal(isBusy, loadingText);

  return (
    <CustomerCreationContextProvider
      value={(text, create) =>
        run(() => {
          setLoadingText(text);
          return create();
        })
      }
    >
      {children}
    </CustomerCreationContextProvider>
  );
}
