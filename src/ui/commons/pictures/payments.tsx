import creditCard from '@lobehub/fluent-emoji-3d/assets/1f4b3.webp';
import cat from '@lobehub/fluent-emoji-3d/assets/1f63a.webp';
import { ColorPalette } from '@/ui/commons/theme';
import { Disc, Emoji, Shadow, Sparkle } from './parts';

/** The logos of payment methods, and a picture for none. */
export const payments = {
  img_payment_cat: {
    size: [204, 144],
    drawing: (
      <>
        <Disc x={102} y={68} size={124} />
        <Sparkle x={30} y={44} size={14} />
        <Sparkle x={176} y={36} size={12} color={ColorPalette.MINT_300} />
        <Shadow x={102} y={128} width={150} />
        <Emoji of={cat} x={84} y={74} size={104} />
        <Emoji of={creditCard} x={142} y={100} size={66} turn={-12} />
      </>
    ),
  },
} as const;
