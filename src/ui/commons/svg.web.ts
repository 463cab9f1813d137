import { Asset } from 'expo-asset';
import { type ComponentType, createElement } from 'react';
import type * as native from 'react-native-svg';

/** Browsers draw these elements themselves. Without a component in between, long lists are faster. */
const element = <Name extends keyof typeof native>(tag: string) => tag as unknown as (typeof native)[Name];

export const Svg = element<'Svg'>('svg');
export const G = element<'G'>('g');
export const Path = element<'Path'>('path');
export const Circle = element<'Circle'>('circle');
export const Ellipse = element<'Ellipse'>('ellipse');
export const Rect = element<'Rect'>('rect');

type ImageProps = { readonly href: number; readonly width: number; readonly height: number; readonly opacity?: number; readonly transform: string };

/** Part of a drawing; screen readers would read the file's name. */
export const Image: ComponentType<ImageProps> = ({ href, ...others }) =>
  createElement('image', { 'aria-hidden': true, href: Asset.fromModule(href).uri, ...others });
