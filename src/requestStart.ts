import { requestStartEarly } from '@/core';
import { incomingLinks } from '@/sdk/incoming-links';

requestStartEarly();
incomingLinks.listen();
