import ticket from '@lobehub/fluent-emoji-3d/assets/1f39f-fe0f.webp';
import bento from '@lobehub/fluent-emoji-3d/assets/1f371.webp';
import present from '@lobehub/fluent-emoji-3d/assets/1f381.webp';
import lightning from '@lobehub/fluent-emoji-3d/assets/26a1.webp';
import { ColorPalette } from '@/ui/commons/theme';
import { Emoji, Shadow, Speed } from './parts';

/** What stands between the sections of home. */
export const home = {
  flash_sale_icon: {
    size: [80, 60],
    drawing: (
      <>
        <Speed x={18} y={32} size={32} color={ColorPalette.ORANGE_300} />
        <Shadow x={47} y={55} width={46} />
        <Emoji of={bento} x={46} y={34} size={46} turn={-6} />
        <Emoji of={lightning} x={66} y={17} size={32} turn={10} />
      </>
    ),
  },
  img_coupon_box: {
    size: [40, 40],
    drawing: (
      <>
        <Emoji of={ticket} x={25} y={12} size={24} turn={-14} />
        <Emoji of={present} x={17} y={24} size={30} />
      </>
    ),
  },
} as const;
