import type { ReactNode } from 'react';

/** A browser's switch is 20 points high: a press on its label turns it too, and that is 44 high. */
export const SwitchRoom = ({ children }: { readonly children: ReactNode }) => (
  // biome-ignore lint/a11y/noLabelWithoutControl: the switch inside is its control.
  <label style={{ display: 'flex', margin: -12, padding: 12 }}>{children}</label>
);
