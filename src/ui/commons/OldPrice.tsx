import type { ComponentProps } from 'react';
import { translate } from '@/i18n/translate';
import { IntroducedText } from './IntroducedText';

/** `<OldPrice GREY_400 text={getPriceText(originalPrice)} />`: the price before a discount, struck through. */
export const OldPrice = (properties: Omit<ComponentProps<typeof IntroducedText>, 'intro'>) => (
  <IntroducedText captionStrike {...properties} intro={translate('price.old')} />
);
