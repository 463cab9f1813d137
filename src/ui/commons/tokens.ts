import { type ColorName, ColorPalette, DSTypography, type TypographyName } from './theme';

type Switches<Name extends string> = { readonly [name in Name]?: boolean };
export type ColorSwitches = Switches<ColorName>;
export type TextSwitches = ColorSwitches & Switches<TypographyName>;

const styles = new Map<string, object>();

/**
 * Separates the tokens that are on from the other properties of a view.
 * They apply in the order in which they are written: later ones override earlier ones.
 * Each combination returns the same style object, so that a view keeps its style when it is drawn again.
 */
export function readTokens<Properties extends object>(properties: Properties, colorProperty: 'color' | 'backgroundColor') {
  const others: Record<string, unknown> = {};
  let names = colorProperty as string;
  for (const [name, value] of Object.entries(properties)) {
    if (name in ColorPalette || name in DSTypography) {
      if (value) names += ` ${name}`;
    } else {
      others[name] = value;
    }
  }
  let style = styles.get(names);
  if (!style) {
    style = Object.assign(
      {},
      ...names
        .split(' ')
        .slice(1)
        .map((name) => toStyle(name, colorProperty)),
    );
    styles.set(names, style as object);
  }
  return { tokens: style, others: others as Omit<Properties, ColorName | TypographyName> };
}

const toStyle = (name: string, colorProperty: string) =>
  name in ColorPalette ? { [colorProperty]: ColorPalette[name as ColorName] } : DSTypography[name as TypographyName];
