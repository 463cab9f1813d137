import { route } from '@/navigation/route';
import type { DialogParams } from '@/platform/messages/dialogParams';

export const appRoutes = {
  Entry: route(),
  WebView: route<{
    readonly uri: string;
    /** See `visitPage`. */
    readonly until?: readonly string[];
    readonly visitId?: string;
    /** Colours the bar, or leaves it out. */
    readonly headerColor?: string;
    readonly fullscreen?: boolean;
  }>(),
  ModalDialog: route<DialogParams & { readonly id: string }>({ presentation: 'lockedFadingModal' }),
  DevConfigView: route(),
  Catalogue: route(),
};
