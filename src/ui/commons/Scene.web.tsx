import { type ComponentProps, useLayoutEffect, useReducer, useRef, useState } from 'react';

/** Shows a drawing only when all pictures in it have loaded. If the phone is offline, they load again later. */
export function Scene({ children, ...properties }: ComponentProps<'svg'>) {
  const drawing = useRef<SVGSVGElement>(null);
  const [isWhole, setIsWhole] = useState(false);
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each drawing, and for each new attempt.
  useLayoutEffect(() => {
    const pictures = [...(drawing.current?.querySelectorAll('image') ?? [])];
    const isLeft = new AbortController();
    Promise.all(pictures.map(({ href }) => load(href.baseVal))).then(
      () => setIsWhole(true),
      () => window.addEventListener('online', retry, { once: true, signal: isLeft.signal }),
    );
    return () => isLeft.abort();
  }, [children, attempt]);

  return (
    <svg ref={drawing} aria-hidden {...properties} style={{ opacity: isWhole ? 1 : 0, transition: 'opacity 150ms' }}>
      <g key={attempt}>{children}</g>
    </svg>
  );
}

function load(address: string) {
  const picture = new Image();
  picture.src = address;
  return picture.decode();
}
