import type { ComponentProps, ReactNode } from 'react';
import { Icon, type IconProps } from '@/ui/commons/Icon';
import { Text } from '@/ui/commons/Text';

type Props = ComponentProps<typeof Text> & {
  readonly iconName?: IconProps['name'];
  readonly iconColor?: string;
  readonly iconSize?: number;
  /** Moves the icon up from the baseline of the text. */
  readonly iconBaselineOffset?: number;
  readonly children?: ReactNode;
};

/** A text that begins with an icon and continues below it. */
export const IconText = ({ iconName, iconColor, iconSize = 16, iconBaselineOffset = 0, children, ...text }: Props) => (
  <Text {...text}>
    {iconName && (
      <Icon
        name={iconName}
        isRepeated
        width={iconSize}
        height={iconSize}
        fill={iconColor}
        containerStyle={{ marginRight: iconSize / 4, transform: [{ translateY: -iconBaselineOffset }] }}
      />
    )}
    {children}
  </Text>
);
