import { requestStartEarly } from '@/core';

requestStartEarly();
