import type { ReactNode } from 'react';
import { FullWindowOverlay } from 'react-native-screens';
import { isIOS } from '@/utils/system';

type Props = {
  /** An iPhone shows the layers above the app in the order in which they opened: each new value opens this one again, above the sheets of that moment. */
  readonly opening?: number | string;
  /** A screen reader reads nothing else. */
  readonly isModal?: boolean;
  readonly children: ReactNode;
};

/** For what is shown above all screens. An iPhone shows sheets above the app's own root view, and so above everything that is simply drawn last. */
export const AboveSheets = ({ opening, isModal = false, children }: Props) =>
  isIOS ? (
    <FullWindowOverlay key={opening} unstable_accessibilityContainerViewIsModal={isModal}>
      {children}
    </FullWindowOverlay>
  ) : (
    children
  );
