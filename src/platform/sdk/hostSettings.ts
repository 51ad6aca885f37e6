import { assets } from '../../engine/assets/current';
import type { DataAsset } from '../../engine/assets/DataAsset';
import { type HostSettings, NO_HOST_SETTINGS } from '../../names/hosts/HostSettings';

/** The ids, keys and addresses that a deployment gives for the running host. Empty where there is no host. */
export const hostSettings: HostSettings = { ...NO_HOST_SETTINGS };

/** They lie beside the configuration, in a file of their own: the host's SDK starts before that has come. */
export async function loadHostSettings(host: string): Promise<void> {
  const bundle = await assets().loadBundle('res-config');
  const file = (await bundle.load(`sdk_${host}`, 'json')) as DataAsset;
  Object.assign(hostSettings, file.value);
}
