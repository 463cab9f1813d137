import milkTea from '@lobehub/fluent-emoji-3d/assets/1f9cb.webp';
import noodles from '@lobehub/fluent-emoji-3d/assets/1f35c.webp';
import burger from '@lobehub/fluent-emoji-3d/assets/1f354.webp';
import { G, Path, Rect } from '@/ui/commons/svg';
import { ColorPalette } from '@/ui/commons/theme';
import { Cloud, Disc, Emoji, Rider, Shadow, Sparkle, Speed } from './parts';

const { MINT_100, MINT_200, WHITE } = ColorPalette;

/** What greets a new customer. */
export const welcome = {
  img_onboarding_0: {
    size: [262, 262],
    drawing: (
      <>
        <Disc x={131} y={128} size={224} color={MINT_100} />
        <G fill={MINT_200} opacity={0.6}>
          <Rect x={58} y={140} width={26} height={64} rx={4} />
          <Rect x={168} y={116} width={28} height={88} rx={4} />
          <Rect x={190} y={150} width={20} height={54} rx={4} />
          <Path d="M48.7 204h164.6A112 112 0 0 1 48.7 204z" />
        </G>
        <Cloud x={66} y={84} size={52} />
        <Cloud x={202} y={94} size={40} />
        <Shadow x={131} y={228} width={230} />
        <Speed x={40} y={178} size={36} color={WHITE} />
        <Rider x={132} y={154} size={148} />
        <Emoji of={burger} x={40} y={38} size={48} turn={-14} />
        <Emoji of={noodles} x={190} y={30} size={50} turn={10} />
        <Emoji of={milkTea} x={234} y={140} size={44} turn={14} />
        <Sparkle x={84} y={20} size={16} />
        <Sparkle x={244} y={62} size={12} />
      </>
    ),
  },
} as const;
