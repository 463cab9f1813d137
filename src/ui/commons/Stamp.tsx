import type { ComponentProps, ReactNode } from 'react';
import { Svg } from './svg';

export type StampProps = Pick<ComponentProps<typeof Svg>, 'viewBox' | 'width' | 'height' | 'fill' | 'preserveAspectRatio'> & {
  /** Tells it from every other one, also from itself in another colour or size. */
  readonly name: string;
  readonly children: ReactNode;
};

/** A drawing that stands on each card of a list. */
export const Stamp = ({ name: _, ...properties }: StampProps) => <Svg {...properties} />;
