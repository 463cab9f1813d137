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
  // Phones take lengths as numbers only.
  return value.trim() === '' || Number.isNaN(Number(value)) ? value : Number(value);
}

const resolve = perRecord((style: ServerStyle) =>
  Object.fromEntries(Object.entries(style).flatMap(([name, value]) => (value === null ? [] : [[name, toValue(value)]]))),
);

/** A style of the service for a view: with colours and hairlines in place of their names. The same style gives the same record. */
export const toViewStyle = (style: ServerStyle | undefined) => (style ? (resolve(style) as AnyStyle) : undefined);
