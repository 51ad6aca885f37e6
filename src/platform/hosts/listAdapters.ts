import { Platform } from '../../core/config/Platform';
import { adapters } from '../sdk/adapters';
import { H5SDK } from './H5SDK';

/** Tells `SdkManager` of the hosts that the game can run on. */
export function listAdapters(): void {
  adapters[Platform.H5Game] = () => new H5SDK();
}
