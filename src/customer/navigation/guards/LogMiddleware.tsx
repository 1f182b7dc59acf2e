import type { PropsWithChildren } from 'react';
import { useLogUserLogin } from './useLogUserLogin';

export function LogMiddleware({ children }: PropsWithChildren) {
  useLogUserLogin();
  return children;
}
