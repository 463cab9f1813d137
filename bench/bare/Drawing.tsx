import { IconSet } from '@/ui/commons/icons/IconSet';
import { Svg } from '@/ui/commons/svg';

type Props = { readonly of: keyof typeof IconSet; readonly width: number; readonly height?: number; readonly fill?: string };

/** One of the app's icons. */
export const Drawing = ({ of, width, height = width, fill }: Props) => (
  <Svg viewBox={IconSet[of]?.viewBox} width={width} height={height} fill={fill}>
    {IconSet[of]?.shape}
  </Svg>
);
