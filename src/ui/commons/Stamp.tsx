import type { ComponentProps, ReactNode } from 'react';
import { Svg } from './svg';

type StampProps = Pick<ComponentProps<typeof Svg>, 'viewBox' | 'width' | 'height' | 'fill' | 'preserveAspectRatio'> & {
  /** Identifies the drawing, including its colour and size. */
  readonly name: string;
  readonly children: ReactNode;
};

/** A drawing that is repeated on each card of a list. */
export const Stamp = ({ name: _, ...properties }: StampProps) => <Svg {...properties} />;
