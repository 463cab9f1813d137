import balooLatin from '@fontsource/baloo-2/files/baloo-2-latin-700-normal.woff2';
import balooVietnamese from '@fontsource/baloo-2/files/baloo-2-vietnamese-700-normal.woff2';
import regularLatin from '@fontsource/roboto/files/roboto-latin-400-normal.woff2';
import mediumLatin from '@fontsource/roboto/files/roboto-latin-500-normal.woff2';
import boldLatin from '@fontsource/roboto/files/roboto-latin-700-normal.woff2';
import regularVietnamese from '@fontsource/roboto/files/roboto-vietnamese-400-normal.woff2';
import mediumVietnamese from '@fontsource/roboto/files/roboto-vietnamese-500-normal.woff2';
import boldVietnamese from '@fontsource/roboto/files/roboto-vietnamese-700-normal.woff2';
import { Asset } from 'expo-asset';

const LATIN = 'U+0000-00FF, U+0131, U+0152-0153, U+2000-206F, U+20AC, U+2122, U+2191, U+2193, U+2212, U+FEFF, U+FFFD';
const VIETNAMESE =
  'U+0102-0103, U+0110-0111, U+0128-0129, U+0168-0169, U+01A0-01A1, U+01AF-01B0, U+0300-0301, U+0303-0304, U+0308-0309, U+0323, U+0329, U+1EA0-1EF9, U+20AB';

const faces: [family: string, latin: number, vietnamese: number][] = [
  ['Roboto-Regular', regularLatin, regularVietnamese],
  ['Roboto-Medium', mediumLatin, mediumVietnamese],
  ['Roboto-Bold', boldLatin, boldVietnamese],
  ['ZRTORMA-Bold', balooLatin, balooVietnamese],
];

const toRule = (family: string, file: number, range: string) =>
  `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}") format("woff2"); unicode-range: ${range}; font-display: swap }`;

/** The device's own fonts, used until the app's have loaded. */
const REGULAR = 'local("Roboto-Regular"), local("HelveticaNeue"), local("ArialMT"), local("NotoSans-Regular")';
const BOLD = 'local("Roboto-Bold"), local("HelveticaNeue-Bold"), local("Arial-BoldMT"), local("NotoSans-Bold")';

const toStandIn = (family: string) => `@font-face { font-family: "${family}"; src: ${family.endsWith('Regular') ? REGULAR : BOLD} }`;

const style = document.createElement('style');
style.textContent = faces
  .flatMap(([family, latin, vietnamese]) => [toStandIn(family), toRule(family, latin, LATIN), toRule(family, vietnamese, VIETNAMESE)])
  .join('\n');
document.head.append(style);

/** Browsers draw at once, and replace the fonts when the app's have loaded. */
export const useAppFonts = () => true;
