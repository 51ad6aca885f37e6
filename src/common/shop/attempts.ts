import { getText } from '../../core/text/LanguageMgr';
import type { ActionRecord } from '../../net/actions/ActionRecord';
import { Network } from '../../net/Network';
import type { ActionAnswering } from '../../net/Replies';
import { openBuyDialog, type Price } from './offer';

const TICKET = { dropType: 11, num: 1, quality: 2 };

/** Further matches of a competition, each dearer than the one before. */
export interface AttemptsOffer {
  /** The key of their name, and their picture. */
  name: string;
  pic: string;
  left: number;
  /** Of the next one. */
  cost: Price[];
  buyTimes: number;
  max: number;
  preview: ActionAnswering<{ reward: Price[] }>;
  buy: ActionRecord;
}

/** Opens the buy dialog with them. */
export function offerAttempts({ name, pic, left, preview, buy, ...offer }: AttemptsOffer, onBought: () => void): void {
  const reward = [{ ...TICKET, name: getText(name), pic, currNum: left }];
  openBuyDialog(
    {
      ...offer,
      reward,
      dontCheckPayNum: true,
      previewCost: (count, done) => Network.Instance.send(preview, done, count),
    },
    buy,
    onBought,
  );
}
