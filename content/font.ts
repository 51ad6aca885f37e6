import { readPackageFile } from './paint/packages';

/** Digits and Latin letters have a plainer face of their own: this is a game of numbers. Without the files' endings. */
export const FACES = {
  latin: '@fontsource/baloo-2/files/baloo-2-latin-700-normal',
  chinese: '@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal',
};

/** The game's fonts by the addresses under which the page loads them. */
export const fontFiles = {
  '/content/latin.woff2': () => readPackageFile(`${FACES.latin}.woff2`),
  '/content/font.woff2': () => readPackageFile(`${FACES.chinese}.woff2`),
};
