import type { CardRecord, Roster } from '../../model/records/squad/CardRecord';
import { Actions, Network } from '../../net/Network';

/** The tabs that are no position. */
export enum RoleTab {
  all = 6,
  coaches = 7,
  hallOfFame = 8,
}

const STARTER = 1_000_000_000;
const APPOINTED = 100_000_000;

const standing = ({ battlePoint, group, appointType }: CardRecord) =>
  battlePoint + (group === 1 ? STARTER : 0) + (appointType > 0 ? APPOINTED : 0);

/** The user's cards while the player list is open. */
export class RoleModel {
  roleTableInfo?: Roster;
  /** By the id of the card. */
  idQualityMap = new Map<number, number>();
  /** The best card of all positions that have been shown, for tutorials to point at. */
  bestQualityRoleId = 0;
  private bestQuality = 0;

  fetch(done: () => void): void {
    Network.Instance.send(Actions.MemberInfo, ({ data }) => {
      this.roleTableInfo = data;
      this.idQualityMap = new Map(data.memberList.map(card => [card.playerMemberId, card.quality]));
      done();
    });
  }

  /** The cards of a position, or all: starters first, then those with a post, each by strength. */
  changeShowType(tab: number): CardRecord[] {
    const cards = (this.roleTableInfo?.memberList ?? []).filter(card => tab === RoleTab.all || card.memberType === tab);
    if (tab !== RoleTab.all) for (const card of cards) this.noteBest(card);
    return cards.sort((a, b) => standing(b) - standing(a));
  }

  private noteBest({ quality, playerMemberId }: CardRecord): void {
    if (quality < this.bestQuality) return;
    this.bestQuality = quality;
    this.bestQualityRoleId = playerMemberId;
  }
}
