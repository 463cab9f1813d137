import type { ReactNode } from 'react';

/** In a browser the layers themselves make inert what lies below them. */
export const Layered = ({ above, children }: { readonly above: ReactNode; readonly children: ReactNode }) => (
  <>
    {children}
    {above}
  </>
);
