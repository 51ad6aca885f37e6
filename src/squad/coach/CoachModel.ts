import { copiesOf, MaterialChoice } from '../../common/growth/MaterialChoice';
import { isShort } from '../../common/shop/offer';
import type { CoachDetailRecord, CoachRecord } from '../../model/records/squad/CoachRecord';
import type { Refund, StarUpRecord } from '../../model/records/squad/GrowthRecord';
import { CardState } from '../../names/squad/member';
import { Actions, Network } from '../../net/Network';

const HEAD_COACH = 0;

/** The copies that could pay for a coach's next star, in the server's order. Only the head coach's assistants are barred. */
export function starMaterials({ id, upStarCost: [cost] }: CoachDetailRecord, coachList: CoachRecord[]) {
  return coachList
    .filter(({ coachId, quality }) => coachId === cost?.memberType && quality === cost.quality)
    .flatMap(info => {
      const state = info.coachGroupIndex > HEAD_COACH ? CardState.hasOn : CardState.empty;
      return copiesOf({ info, id: info.id, state, fits: [true] }, info.overlapNum - Number(info.id === id));
    });
}

/** One of the user's coaches, and what has been chosen for his next star. */
export class CoachModel {
  info!: CoachDetailRecord;
  readonly choice = new MaterialChoice<CoachRecord>();
  private memberListInfo: CoachRecord[] = [];

  constructor(private readonly id: number) {}

  /** The next level costs more than the user has. */
  get isLacking(): boolean {
    return isShort(this.info.upLvCost[0]);
  }

  get canUpLv(): boolean {
    return this.info.targetUpLv > this.info.lv;
  }

  /** The user holds a copy of him with more stars. */
  get needTip(): boolean {
    return this.memberListInfo.some(({ coachId, star }) => coachId === this.info.coachId && star > this.info.star);
  }

  updateInfo(done: () => void): void {
    const fetchList = (info: CoachDetailRecord) =>
      Network.Instance.send(Actions.CoachGetList, ({ data }) => {
        this.info = { ...info, upLvCost: info.upLvCost ?? [], upStarCost: info.upStarCost ?? [] };
        this.memberListInfo = data.coachList ?? [];
        const needs = this.info.upStarCost.slice(0, 1).map(({ num }) => num);
        this.choice.reset(starMaterials(this.info, this.memberListInfo), needs);
        done();
      });
    Network.Instance.send(Actions.CoachGetInfo, ({ data }) => fetchList(data), this.id);
  }

  upLv(done: () => void): void {
    Network.Instance.send(Actions.CoachUpLv, () => done(), this.id, this.info.targetUpLv);
  }

  upStar(done: (result: StarUpRecord & Partial<Refund>) => void): void {
    Network.Instance.send(Actions.CoachUpStar, ({ data }) => done(data), this.id, this.choice.getUpStarParam());
  }
}
