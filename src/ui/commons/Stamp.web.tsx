import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';

type Props = Pick<ComponentProps<'svg'>, 'viewBox' | 'width' | 'height' | 'fill' | 'preserveAspectRatio'> & {
  /** Tells it from every other one, also from itself in another colour or size. */
  readonly name: string;
  readonly children: ReactNode;
};

const pictures = new Map<string, string>();

/** A drawing that stands on each card of a list. The first one is drawn; all others are pictures of it, which take a browser far less work. */
export const Stamp = (properties: Props) => <NamedStamp key={properties.name} {...properties} />;

function NamedStamp({ name, ...properties }: Props) {
  const drawing = useRef<SVGSVGElement>(null);
  const [picture] = useState(() => pictures.get(name));
  useEffect(() => {
    // What the drawing is made of may come later than its place.
    if (drawing.current?.firstElementChild && !pictures.has(name)) pictures.set(name, photograph(drawing.current));
  });
  if (picture) return <img alt="" src={picture} width={properties.width} height={properties.height} />;
  return <svg ref={drawing} aria-hidden {...properties} />;
}

const photograph = (drawing: SVGSVGElement) => `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(drawing))}`;
