import { fillStateCard } from '../../common/claim/fillSlots';
import { showClaimedCover } from '../../common/claim/taskRow';
import { payForRewards, watchForRewards } from '../../common/shop/buyPack';
import { showMoneyPrice, showPriceText } from '../../common/shop/prices';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { setClick, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import type { StepPack } from '../../model/records/activities/ActivityRows';
import { TaskState } from '../../model/records/TaskRecord';
import { StepKind } from '../../names/activities/activity';
import type { AdType } from '../../names/hosts/AdType';
import type { ActivityModel } from './ActivityModel';

/** How one chain writes what its packs cost. */
export interface StepPrices {
  freeText?: string;
  /** The pack is open, and still can't be paid. */
  isUnpayable?: boolean;
  /** `showMoneyPrice` when absent. */
  showPrice?: typeof showMoneyPrice;
}

/** Fills a `stepRow` of the kit. `onTap` is as a rule `takeStepPack`. */
export function fillStepRow(
  row: Node,
  pack: StepPack,
  onTap: () => void,
  { freeText = getText('text00274'), isUnpayable, showPrice = showMoneyPrice }: StepPrices = {},
): void {
  const { state, type, reward, payInfo } = pack;
  const button = row.find('btn')!;
  const label = button.find('txt');
  for (const [index, card] of row.find('rewards')!.children.entries())
    fillStateCard(card, reward[index], state === TaskState.running ? 'locked' : TaskState.running);
  showClaimedCover(row, state === TaskState.claimed);
  button.active = state !== TaskState.claimed;
  button.get(Sprite)!.gray = state !== TaskState.done || !!isUnpayable;
  setShown(button.find('video'), type === StepKind.advert);
  setShown(button.find('yellow'), type === StepKind.money && state === TaskState.done && !isUnpayable);
  showPriceText(label, type === StepKind.free ? freeText : '');
  if (type === StepKind.money) showPrice(label, pack.cost, payInfo);
  setClick(button, () => onTap());
}

/** Takes a pack of a chain on the road that it has, and fetches anew. */
export function takeStepPack(
  pack: StepPack,
  model: Pick<ActivityModel<unknown>, 'claim' | 'fetch'>,
  adType: AdType,
): void {
  const refetch = () => model.fetch();
  if (pack.state !== TaskState.done) toast('text00297');
  else if (pack.type === StepKind.free) model.claim(pack.id);
  else if (pack.type === StepKind.advert) watchForRewards(adType, { refetch }, pack.id);
  else if (pack.payInfo) payForRewards(pack.payInfo, { refetch });
}
