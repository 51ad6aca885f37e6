import type { CardRecord, Roster } from '../../model/records/squad/CardRecord';
import type { CardDetail } from '../../model/records/squad/GrowthRecord';
import { Actions, Network } from '../../net/Network';

export enum CardMode {
  /** One of the user's cards, or one of the catalogue, to look at. */
  view = 0,
  /** One of the user's cards, to work on. */
  edit = 1,
  /** Another manager's. */
  remote = 3,
  rental = 4,
}

/** What the card dialog is opened with. */
export type CardArgs = [
  index: CardMode,
  /** The id of the card, of the player in the catalogue (`isNpc`), or of the rental. */
  playerMemberId: number,
  updateRoleView?: (() => void) | null,
  isNpc?: boolean | null,
  getInfo?: CardDetail | null,
  roleTag?: number | null,
  roster?: Pick<Roster, 'memberList'> | null,
  enterData?: { playerId: string } | null,
];

/** Fetches the card of a dialog, and for its editor the roster from which star-ups are paid. */
export class CardSource {
  memberListInfo: readonly CardRecord[];
  /** False once the roster may have changed. */
  hasupstarInfo: boolean;

  constructor(private readonly args: CardArgs) {
    const roster = args[6]?.memberList;
    this.memberListInfo = roster ?? [];
    this.hasupstarInfo = !!roster;
  }

  getRoleData(then: (record: CardDetail) => void): void {
    const [mode, id, , isNpc, given] = this.args;
    const net = Network.Instance;
    const take = ({ data }: { data: CardDetail }) => then(mode === CardMode.remote && given ? given : data);
    if (mode === CardMode.rental) net.send(Actions.ClubRentGetMemberInfo, take, id);
    else if (isNpc) net.send(Actions.NpcMemberInfo, take, id, '');
    else net.send(Actions.SimMemberInfo, reply => this.withRoster(reply.data, () => take(reply)), id);
  }

  private withRoster({ playerMemberId, overlapNum }: CardDetail, then: () => void): void {
    // A card that grows leaves his stack.
    const isListed = this.memberListInfo.some(
      card => card.playerMemberId === playerMemberId && card.overlapNum === overlapNum,
    );
    if (this.args[0] !== CardMode.edit || (this.hasupstarInfo && isListed)) return then();
    Network.Instance.send(Actions.MemberInfo, ({ data }) => {
      this.memberListInfo = data.memberList;
      this.hasupstarInfo = true;
      then();
    });
  }
}
