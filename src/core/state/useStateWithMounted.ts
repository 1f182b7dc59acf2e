import { useState } from 'react';

/** A state whose setter may be called at any time: React drops what is written after the component has gone. */
export const useStateWithMounted = useState;
