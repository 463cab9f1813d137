import type { ReactNode } from 'react';

/** In a browser the later view is always above the earlier one. */
export const AboveSheets = ({ children }: { readonly opening?: number | string; readonly isModal?: boolean; readonly children: ReactNode }) =>
  children;
