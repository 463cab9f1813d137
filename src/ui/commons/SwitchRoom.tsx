import type { ReactNode } from 'react';

/** A phone's own switch is large enough. */
export const SwitchRoom = ({ children }: { readonly children: ReactNode }) => children;
