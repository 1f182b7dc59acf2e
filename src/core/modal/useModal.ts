import { use } from 'react';
import { ModalContext } from './ModalContext';

export function useModal() {
  return use(ModalContext);
}
