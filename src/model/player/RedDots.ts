import { core } from '../../core/core';
import { Events } from '../../names/Events';
import { FuncId } from '../../names/FuncId';
import { AdType } from '../../names/hosts/AdType';
import { modelSlots } from '../modelSlots';
import type { Tips } from '../records/Tips';
import type { User } from '../User';

/** Kinds of adverts with a red dot on the bars. */
const DOTTED = [AdType.Chest_num, AdType.Draw, AdType.Equip_shop_huang, AdType.Shop_refresh];

/** Where the player has something to look at. Only this changes it: by what the server tells, and when the player has looked. */
export class RedDots {
  constructor(private readonly user: User) {}

  readonly updateTipsMap = (tips: Tips): void => {
    Object.assign(this.user.TipsMap, tips);
  };

  /** The player has looked at all that the record is about. */
  readonly removeTipsMap = (key: string): void => {
    delete this.user.TipsMap[key];
    this.redraw();
  };

  readonly removeTipsChildKey = (key: string, child: string): void => this.change(key, child, undefined);

  /** The player has seen something whose dot goes out by a mark. */
  readonly markTip = (key: string, child: string): void => this.change(key, child, true);

  /** Each entry has one key, the id of a football player. */
  readonly updateMemberTipsMap = (entries: readonly Record<string, number>[]): void =>
    refill(this.user.MemberTipsMap, entries.flatMap(Object.entries));

  readonly updateCoachTipsMap = (tips: Record<string, unknown>): void =>
    refill(this.user.CoachTipsMap, Object.entries(tips));

  readonly updateMingRenTangTipsMap = (tips: Record<string, unknown>): void =>
    refill(this.user.MingRenTangTipsMap, Object.entries(tips));

  readonly needRoleTip = (): boolean =>
    this.user.isOutOfGuide() && [...this.user.MemberTipsMap.values()].some(tip => tip === 1);

  readonly updateAdvertTipsMap = ({ advert }: Tips): void => {
    const ids: number[] = advert?.hasTipList ?? [];
    refill(
      this.user.advertTipsMap,
      ids.map(id => [id, true]),
    );
  };

  /** The player has found the advert's button. */
  readonly removeAdvertTip = (id: number): void => {
    if (this.user.advertTipsMap.delete(id) && DOTTED.includes(id)) this.redraw();
  };

  readonly hasAdvertips = (id: number): boolean =>
    this.user.isFuncOpen(FuncId.Advert) &&
    (modelSlots.hostSdk?.canShowAdvertisement() ?? false) &&
    this.user.advertTipsMap.has(id);

  private change(key: string, child: string, value: unknown): void {
    const tip = this.user.TipsMap[key];
    if (tip) tip[child] = value;
    this.redraw();
  }

  private redraw(): void {
    core.message.dispatchEvent(Events.Event_TipsPushInfoHasInit);
  }
}

/** Fields that are no ids are about the feature as a whole. */
function refill<T>(map: Map<number, T>, entries: readonly (readonly [string | number, T])[]): void {
  map.clear();
  for (const [id, tip] of entries) if (!Number.isNaN(Number(id))) map.set(Number(id), tip);
}
