import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';

type Props = Pick<ComponentProps<'svg'>, 'viewBox' | 'width' | 'height' | 'fill' | 'preserveAspectRatio'> & {
  /** Identifies the drawing, including its colour and size. */
  readonly name: string;
  readonly children: ReactNode;
};

const pictures = new Map<string, string>();

/** A drawing that is repeated on each card of a list. Only the first one is drawn; the others are pictures of it, which are much faster in a browser. */
export const Stamp = (properties: Props) => <NamedStamp key={properties.name} {...properties} />;

function NamedStamp({ name, ...properties }: Props) {
  const drawing = useRef<SVGSVGElement>(null);
  const [picture] = useState(() => pictures.get(name));
  useEffect(() => {
    // The elements of the drawing may load later than the drawing itself.
    if (drawing.current?.firstElementChild && !pictures.has(name)) pictures.set(name, photograph(drawing.current));
  });
  if (picture) return <img alt="" src={picture} width={properties.width} height={properties.height} />;
  return <svg ref={drawing} aria-hidden {...properties} />;
}

const photograph = (drawing: SVGSVGElement) => `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(drawing))}`;
