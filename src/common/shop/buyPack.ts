import { getText } from '../../core/text/LanguageMgr';
import { type PackRecord, PayType } from '../../model/records/money/PackRecord';
import type { PayInfo } from '../../model/records/money/PayInfo';
import { User } from '../../model/User';
import type { ActivityId } from '../../names/activities/ActivityId';
import type { AdType } from '../../names/hosts/AdType';
import { Actions } from '../../net/Network';
import { AdvertManager } from '../../platform/advert/AdvertManager';
import { Pay } from '../../platform/pay/Pay';
import { type AfterClaim, claim, showGranted } from '../claim/claim';
import { askThen } from '../tips/askThen';
import { toast } from '../tips/toast';

export interface AfterPayment extends AfterClaim {
  /** A confirmation that names no rewards leaves everything as it is. */
  needsRewards?: boolean;
}

/** Who sells a pack, and what follows the purchase. As a rule a grand prize shows only with packs for money. */
export interface PackSeller extends AfterPayment {
  /** The activity that sells it; or else what asks the server for a pack that costs no money, as a rule a `claim`. */
  from: ActivityId | ((after: AfterClaim) => void);
  /** The kind of its adverts, if it has packs that are had for one. */
  adType?: AdType;
  /** Key of the word that agrees to a price in one of the game's currencies. */
  agreeText?: string;
}

type Pack = Pick<PackRecord, 'id' | 'payType' | 'cost' | 'payInfo' | 'advertType'>;

/** The game's currencies that packs cost, with the texts for too little of it and for the question. */
const CURRENCIES: Partial<Record<PayType, { held: 'diam' | 'brick'; short: string; question: string }>> = {
  [PayType.diamonds]: { held: 'diam', short: 'text00248', question: 'text01223' },
  [PayType.bricks]: { held: 'brick', short: 'text02010', question: 'text02011' },
};

export const isForAdvert = (pack: Pick<Pack, 'advertType'>): boolean => pack.advertType === 1;

/** Pays with money, shows what that brings, and goes on. */
export function payForRewards(offer: PayInfo, { needsRewards, ...after }: AfterPayment = {}): void {
  Pay.Instance.pay(offer, ({ reward }) => {
    if (!reward && needsRewards) return;
    showGranted(reward?.reward, after, after.withPrize ? reward?.bigPackReward : null);
  });
}

/** Shows an advert, and then what it brings. */
export function watchForRewards(adType: AdType, after: AfterClaim, packId?: number): void {
  AdvertManager.Instance.showAdView(adType, (_isWatched, { reward }) => showGranted(reward, after), packId);
}

/** Takes a pack on the road that it has: for an advert, for money, for free, or for a currency after a question. */
export function buyPack(pack: Pack, { from, adType, agreeText, ...after }: PackSeller): void {
  if (adType !== undefined && isForAdvert(pack)) return watchForRewards(adType, after, pack.id);
  if (pack.payType === PayType.money && pack.payInfo)
    return payForRewards(pack.payInfo, { needsRewards: true, withPrize: true, ...after });

  const currency = CURRENCIES[pack.payType];
  if (!currency) return;
  const take = () =>
    typeof from === 'function' ? from(after) : claim(Actions.ActivityBuyDiamGift, [from, pack.id], after);
  if (pack.cost === 0) take();
  else if (pack.cost > User.Instance[currency.held]) toast(currency.short);
  else askThen(getText(currency.question, pack.cost), take, agreeText);
}
