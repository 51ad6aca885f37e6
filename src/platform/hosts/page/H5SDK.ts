import { Platform } from '../../../core/config/Platform';
import { adapters } from '../../sdk/adapters';
import { hostSettings } from '../../sdk/hostSettings';
import { WebPageSdk } from './WebPageSdk';

/** The page knows which game it is: its login says so. */
export class H5SDK extends WebPageSdk {
  override canShowAdvertisement(): boolean {
    const { gid, pid } = hostSettings.withoutAdverts;
    return gid === '' || gid !== String(this.gid) || pid !== String(this.pid);
  }
}

adapters[Platform.H5Game] = () => new H5SDK();
