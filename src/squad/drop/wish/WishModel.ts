import type { ActivityId } from '../../../names/activities/ActivityId';
import { NORMAL_WISHES, SelectType } from '../../../names/squad/draws';
import { Actions, Network } from '../../../net/Network';
import type { Candidate, WishRecord } from '../records';

export type WishPoolId = ActivityId.BrazilPreActivity | ActivityId.JustarPreActivity;
export type WishedPlayer = Candidate['reward'][number];

/** A pool in which the player first says whom he hopes for. */
export class WishModel {
  curData?: WishRecord;

  constructor(
    private readonly id: WishPoolId,
    private readonly onChange: (info: WishRecord) => void,
  ) {}

  getInfo(): void {
    Network.Instance.send(Actions.ActivityGetInfo, ({ data }) => this.updateBaseInfo(data), this.id, '');
  }

  /** Each normal wish is followed by a comma. */
  ChoosePlayer(ids: readonly number[], type: SelectType, done: () => void): void {
    const idParam = ids.map(id => (type === SelectType.super ? id : `${id},`)).join('');
    const chosen = ({ data }: { data: unknown }) => {
      this.updateBaseInfo(data as WishRecord);
      done();
    };
    Network.Instance.send(Actions.ActivityChooseCoach, chosen, this.id, type, idParam);
  }

  /** Forwards first. */
  candidates(type: SelectType): Candidate[] {
    const { memberList, baxiMemberList, xdMemberList } = this.curData ?? {};
    const list = (type === SelectType.super ? (baxiMemberList ?? xdMemberList) : memberList) ?? [];
    return [...list].sort((a, b) => (b.reward[0]?.type ?? 0) - (a.reward[0]?.type ?? 0));
  }

  /** Those whom the server holds as wished for. */
  wished(type: SelectType): WishedPlayer[] {
    return this.candidates(type).flatMap(({ choose, reward }) => (choose ? reward.slice(0, 1) : []));
  }

  hasSelectAllPlayers(): boolean {
    return this.wished(SelectType.super).length > 0 && this.wished(SelectType.normal).length >= NORMAL_WISHES;
  }

  private updateBaseInfo(info: WishRecord): void {
    this.curData = info;
    this.onChange(info);
  }
}
