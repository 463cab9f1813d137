import type { ReactNode } from 'react';

/** Phones draw neighbouring texts as they are. */
export const joinTexts = (children: ReactNode) => children;
