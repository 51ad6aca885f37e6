import { User } from '../../model/User';
import { FuncId } from '../../names/FuncId';
import type { AdType } from '../../names/hosts/AdType';
import { Actions, Network } from '../../net/Network';
import { SdkManager } from '../sdk/SdkManager';
import { type OnAdvertDone, offerAdvert, reportAdvert, Seen } from './advertFlow';

/** Adverts for offers that have a button of their own. Where there are no adverts, the offer is had without one. */
export class AdvertManager {
  static readonly Instance = new AdvertManager();

  showAdView(adType: AdType, onDone?: OnAdvertDone | null, id = 0): void {
    const viewing = { adType, id, onDone };
    if (!SdkManager.Instance.canShowAdvertisement()) return reportAdvert(viewing, Seen.watched);
    if (!User.Instance.isFuncOpen(FuncId.Advert)) return;
    Network.Instance.send(
      Actions.advert_getInfo,
      ({ data }) => (data.openAdvert ? offerAdvert(viewing, data) : reportAdvert(viewing, Seen.watched)),
      adType,
      id,
    );
  }
}
