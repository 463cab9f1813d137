/*
 * Puts a merchant's rating, number of ratings and distance on a single line, leaving out what is
 * missing along with its separator.
 */
import type { MerchantItemData } from '@/model/home/dynamicSection';
import { Text } from '@/ui/commons/Text';
import { ColorPalette } from '@/ui/commons/theme';
import { getDistanceText } from '@/utils/number';
import { IconText } from './IconText';

/**
 * The item's facts, and what to show when there is no rating.
 */
type Props = {
  readonly data: MerchantItemData;
  /** Replaces a missing rating; without it the star is hidden too. */
  readonly noRating?: string;
};

export function MerchantFacts({ data, noRating = '' }: Props) {
  // A count of 0 is left out like a missing one.
  const { ratingCount } = data;
  const rating = data.rating || noRating;
  // A number is formatted here, while a text is shown as it came.
  const distance = typeof data.distance === 'number' ? getDistanceText(data.distance) : data.distance;
  // The space is added only after a rating: " (120)" follows a rating, but "(120)" begins the line
  // without one.
  const count = ratingCount ? `${rating && ' '}(${ratingCount})` : '';
  return (
    <IconText
      captionReg
      GREY_800
      numberOfLines={1}
      iconName={rating ? 'Star' : undefined}
      iconColor={ColorPalette.RATING_STAR}
      iconSize={14}
      iconBaselineOffset={-2}
    >
      {rating}
      {count ? (
        <Text caption2Reg GREY_500>
          {count}
        </Text>
      ) : null}
      {distance ? (
        <Text caption2Reg GREY_800>
          {rating || count ? ` · ${distance}` : distance}
        </Text>
      ) : null}
    </IconText>
  );
}
