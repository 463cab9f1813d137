import { Asset } from 'expo-asset';
import { createElement, useEffect, useState } from 'react';
import type * as native from 'react-native-svg';

/** A browser draws these by itself: no component in between, which counts in long lists. */
const element = <Name extends keyof typeof native>(tag: string) => tag as unknown as (typeof native)[Name];

export const Svg = element<'Svg'>('svg');
export const G = element<'G'>('g');
export const Path = element<'Path'>('path');
export const Circle = element<'Circle'>('circle');
export const Ellipse = element<'Ellipse'>('ellipse');
export const Rect = element<'Rect'>('rect');

type ImageProps = { readonly href: number; readonly width: number; readonly height: number; readonly opacity?: number; readonly transform: string };

/** A picture that can't be fetched isn't drawn, and is asked for again when the connection is back. */
export function Image({ href, ...others }: ImageProps) {
  const [failed, setFailed] = useState<number>();
  useEffect(() => {
    if (!failed) return;
    const retry = () => setFailed(undefined);
    window.addEventListener('online', retry);
    return () => window.removeEventListener('online', retry);
  }, [failed]);
  return failed === href ? null : createElement('image', { href: Asset.fromModule(href).uri, onError: () => setFailed(href), ...others });
}
