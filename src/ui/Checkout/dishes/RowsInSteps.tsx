import { type ReactNode, useEffect, useState } from 'react';

const STEP = 4;

type Props = {
  readonly rows: readonly ReactNode[];
  /** How many are drawn at once; all others follow a few in each frame, so that the screen stays responsive. */
  readonly first?: number;
};

export function RowsInSteps({ rows, first = STEP }: Props) {
  const [isNext, setIsNext] = useState(false);
  const hasMore = rows.length > first;
  useEffect(() => {
    if (!hasMore) return;
    const frame = requestAnimationFrame(() => setIsNext(true));
    return () => cancelAnimationFrame(frame);
  }, [hasMore]);
  return (
    <>
      {rows.slice(0, first)}
      {hasMore && isNext && <RowsInSteps rows={rows.slice(first)} />}
    </>
  );
}
