import { initializeContext } from '@/core';
import type { ProductsContextValue } from './useProductsContextProvider';

export const [ProductsContext, useProductsContext, ProductsContextProvider] =
  initializeContext<ProductsContextValue>('Products');
