import { type ReactNode, useState } from 'react';
import { useLiveText } from '@/ui/commons/speech';
import { View } from '@/ui/commons/View';

type Props = {
  /** How it has ended, in a few words; empty while it is under way. */
  readonly text: string;
  readonly children: ReactNode;
};

/** Around the status of an order or a parcel: screen readers tell its end, if that comes while the screen is open. */
export function Outcome({ text, children }: Props) {
  const [atFirst] = useState(text);
  const isNews = text !== atFirst;
  useLiveText(text);
  return (
    // Browsers read out an alert when it appears, so it has to be a new element.
    <View key={isNews ? text : ''} role={isNews ? 'alert' : undefined}>
      {children}
    </View>
  );
}
