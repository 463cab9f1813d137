import { type ColorName, ColorPalette, DSTypography, type TypographyName } from './theme';

type Switches<Name extends string> = { readonly [name in Name]?: boolean };
export type ColorSwitches = Switches<ColorName>;
export type TextSwitches = ColorSwitches & Switches<TypographyName>;

const styles = new Map<string, object>();

/**
 * Splits the tokens that are switched on from a view's other properties.
 * They apply in the order in which they are written: a later colour replaces an earlier one, styles lie over each other.
 * Each combination gives one style object for ever, so that a view drawn again keeps its style.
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
