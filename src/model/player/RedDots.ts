import { FuncId } from '../../names/FuncId';
import { modelSlots } from '../modelSlots';
import type { Tips } from '../records/Tips';
import type { User } from '../User';

/** Where the player has something to look at. */
export class RedDots {
  constructor(private readonly user: User) {}

  readonly updateTipsMap = (tips: Tips): void => {
    Object.assign(this.user.TipsMap, tips);
  };

  readonly removeTipsMap = (key: string): void => {
    delete this.user.TipsMap[key];
  };

  readonly removeTipsChildKey = (key: string, child: string): void => {
    const tip = this.user.TipsMap[key];
    if (tip) tip[child] = undefined;
  };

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

  readonly hasAdvertips = (id: number): boolean =>
    this.user.isFuncOpen(FuncId.Advert) &&
    (modelSlots.hostSdk?.canShowAdvertisement() ?? false) &&
    this.user.advertTipsMap.has(id);
}

/** Fields that are no ids are about the feature as a whole. */
function refill<T>(map: Map<number, T>, entries: readonly (readonly [string | number, T])[]): void {
  map.clear();
  for (const [id, tip] of entries) if (!Number.isNaN(Number(id))) map.set(Number(id), tip);
}
