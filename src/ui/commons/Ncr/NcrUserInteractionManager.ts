import type { RefObject } from 'react';
import type { View } from 'react-native';
import { DeviceInitialHeight, DeviceInitialWidth, StatusBarHeight } from '@/ui/commons/layout';
import { calculateIntersectionPercentage } from './share';

type Watched = { readonly view: RefObject<View | null>; readonly onSeen: (share: number) => void; lastShare: number };

/** Views are measured only after the screen hasn't moved for this long, in milliseconds. */
const STILL_FOR = 1000;
const LEAST_CHANGE = 0.1;
const screen = { width: DeviceInitialWidth, height: DeviceInitialHeight - StatusBarHeight };

const watched = new Set<Watched>();
let timer: ReturnType<typeof setTimeout> | undefined;

/** Measures how much of the watched views is visible. Lists report when they scroll. */
export const NcrUserInteractionManager = {
  onScroll() {
    clearTimeout(timer);
    if (watched.size > 0) timer = setTimeout(measureAll, STILL_FOR);
  },

  /** Calls back with the visible part of a view, from 0 to 1, after each change by a tenth. */
  addNcrListener(view: Watched['view'], onSeen: Watched['onSeen']) {
    const entry: Watched = { view, onSeen, lastShare: 0 };
    watched.add(entry);
    NcrUserInteractionManager.onScroll();
    return () => void watched.delete(entry);
  },
};

function measureAll() {
  for (const entry of watched) {
    entry.view.current?.measureInWindow((x, y, width, height) => {
      if (x === 0 && y === 0) return; // not laid out yet
      const share = calculateIntersectionPercentage({ x, y: y - StatusBarHeight, width, height }, screen);
      if (share === 0 || Math.abs(share - entry.lastShare) < LEAST_CHANGE) return;
      entry.lastShare = share;
      entry.onSeen(share);
    });
  }
}
