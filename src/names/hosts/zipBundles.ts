/** The list of the bundles that a server has as archives. */
export const ZIP_LIST = 'zip-bundle-config';

/** The entry of an archive that says what its bundle holds. */
export const ZIP_INDEX = 'index.json';

/** An archive is flat: "_" stands for a slash, and so a path's own are escaped as in an address. */
export const zipEntryName = (kind: string, path: string): string =>
  [kind, ...path.split('/')].map(part => encodeURIComponent(part).replaceAll('_', '%5F')).join('_');
