import { readPackageFile } from './paint/packages';

/** The game's one font, as the page loads it. */
export const readFont = (): Promise<Uint8Array> =>
  readPackageFile('@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2');
