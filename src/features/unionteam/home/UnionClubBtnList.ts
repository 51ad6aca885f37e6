import { BattleManager } from '../../../common/battle/BattleManager';
import { askThen } from '../../../common/tips/askThen';
import { getText } from '../../../core/text/LanguageMgr';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import { isUser } from '../../../model/isUser';
import type { ClubMember } from '../../../model/records/society/ClubInfo';
import { ClubConst } from '../../../names/society/club';
import { Actions, Network } from '../../../net/Network';
import { confirmTwice } from '../parts';
import { openPersonMenu, setEntry } from '../personMenu';
import type { ClubHome } from './UnionClubCtrl';

const { member: memberType, vice: viceType, cap: capType } = ClubConst;
/** The menu's middle keeps this far from the screen's edges. */
const MARGIN = { x: 110, y: 290 };

const within = (value: number, half: number) => Math.max(-half, Math.min(half, value));

/** What may be done with a member, beside his place. */
export class UnionClubBtnList {
  constructor(
    private readonly grid: Node,
    private readonly home: ClubHome,
  ) {}

  open(worldPosition: { x: number; y: number }, member: ClubMember): void {
    if (isUser(member.playerId)) return;
    const { grid, home } = this;
    const { x, y } = grid.toLocal(worldPosition);
    grid.find('btnList')!.setPosition(within(x, grid.width / 2 - MARGIN.x), within(y, grid.height / 2 - MARGIN.y));
    openPersonMenu(home, grid, member);
    this.setOfficerEntries(member);
  }

  hide(): void {
    this.grid.active = false;
  }

  private setOfficerEntries({ playerId, playerName, pos, clubLeagueMatchState }: ClubMember): void {
    const { isCap, isVice } = this.home.model;
    const net = Network.Instance;
    const name = escapeText(playerName);
    const entry = (entryName: string, isShown: boolean, action: () => void) =>
      setEntry(this.home, this.grid, entryName, isShown, action);
    const done = () => {
      this.home.refresh();
      this.hide();
    };
    const moveTo = (position: ClubConst) => () => net.send(Actions.ClubSetPosition, done, playerId, position);
    const warning = clubLeagueMatchState === 1 && getText('text01954');
    entry('btnTransfer', isCap, () =>
      askThen(getText('text01595', name), () => net.send(Actions.ClubTransfer, done, playerId)),
    );
    entry('btnAppoint', isCap, () => askThen(getText('text01596', name), moveTo(viceType)));
    entry('btnDemote', isCap && pos === viceType, () => askThen(getText('text01597', name), moveTo(memberType)));
    entry('btnKick', (isCap && pos !== capType) || (isVice && pos === memberType), () =>
      confirmTwice(warning, getText('text01598', name), () => net.send(Actions.Clubkickout, done, playerId)),
    );
    entry('btnImpeach', pos === capType, () => {
      BattleManager.Instance.createTanheBattle(playerId);
      this.hide();
    });
  }
}
