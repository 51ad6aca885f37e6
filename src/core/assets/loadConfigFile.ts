import { ResLoader } from './ResLoader';

const BUNDLE = 'res-config';

/** Reads the configuration file of a host; null when there is none. The answer never comes inside the call. */
export function loadConfigFile(name: string, done: (data: unknown) => void): void {
  const loader = new ResLoader('GameConfig');
  loader.loadAsset(
    name,
    BUNDLE,
    'json',
    asset => {
      loader.destroy();
      done(asset.value);
    },
    null,
    () => done(null),
  );
}
