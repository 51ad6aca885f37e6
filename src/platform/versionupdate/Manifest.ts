export const MANIFEST_FILE = 'project.manifest';

export interface ManifestEntry {
  md5: string;
  /** Bytes. */
  size: number;
}

/** All files of one version of the game's resources, by their paths. */
export interface Manifest {
  version: string;
  assets: Record<string, ManifestEntry>;
}

/** A path that stays inside the folder that it is put below. */
const isInside = (path: string): boolean => path.split('/').every(part => /^[\w@-][\w@.-]*$/.test(part));

/** Nothing for a text that is no manifest, or whose paths lead out of its folder. */
export function readManifest(text: string | null | undefined): Manifest | undefined {
  try {
    const manifest: Manifest = JSON.parse(text ?? '');
    const isSound = ([path, { md5, size }]: [string, ManifestEntry]) =>
      isInside(path) && typeof md5 === 'string' && size >= 0;
    return typeof manifest.version === 'string' && Object.entries(manifest.assets).every(isSound)
      ? manifest
      : undefined;
  } catch {
    return undefined;
  }
}

/** What has to be fetched to get from one version to another. */
export const changedFiles = (from: Manifest, to: Manifest): [path: string, entry: ManifestEntry][] =>
  Object.entries(to.assets).filter(([path, { md5 }]) => from.assets[path]?.md5 !== md5);
