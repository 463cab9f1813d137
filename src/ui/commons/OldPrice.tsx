import type { ComponentProps } from 'react';
import { translate } from '@/i18n/translate';
import { IntroducedText } from './IntroducedText';

/** `<OldPrice GREY_400 text={getPriceText(originalPrice)} />`: the price before a discount, struck through. Nothing for one that isn't known. */
export const OldPrice = (properties: Omit<ComponentProps<typeof IntroducedText>, 'intro'>) =>
  properties.text ? <IntroducedText captionStrike {...properties} intro={translate('price.old')} /> : null;
