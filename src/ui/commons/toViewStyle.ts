import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { ServerStyle } from '@/model/home/serverView';
import { perRecord } from '@/utils/perRecord';
import { ColorPalette } from './theme';

type AnyStyle = ViewStyle & TextStyle & ImageStyle;

const PALETTE = 'ColorPalette.';
const colors: Readonly<Record<string, string>> = ColorPalette;

function toValue(value: ServerStyle[string]): unknown {
  if (typeof value === 'object') return resolve(value);
  if (typeof value !== 'string') return value;
  if (value === 'StyleSheet.hairlineWidth') return StyleSheet.hairlineWidth;
  if (value.startsWith(PALETTE)) return colors[value.slice(PALETTE.length)];
  // On phones lengths have to be numbers.
  return value.trim() === '' || Number.isNaN(Number(value)) ? value : Number(value);
}

const resolve = perRecord((style: ServerStyle) =>
  Object.fromEntries(Object.entries(style).flatMap(([name, value]) => (value === null ? [] : [[name, toValue(value)]]))),
);

/** Converts a style of the service for a view, with its names for colours and thin lines. The same style returns the same object. */
export const toViewStyle = (style: ServerStyle | undefined) => (style ? (resolve(style) as AnyStyle) : undefined);
