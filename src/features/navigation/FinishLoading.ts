export { PauseLoading as FinishLoading } from '@/core';
