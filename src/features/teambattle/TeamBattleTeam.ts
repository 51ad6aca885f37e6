import { seenFirst } from '../../common/screen/secondTap';
import { clickRole } from '../../common/tips/people';
import { toast } from '../../common/tips/toast';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import { tween } from '../../engine/motion/tween/Tween';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { EditBox } from '../../engine/widgets/EditBox';
import { isUser } from '../../model/isUser';
import { Front, TeamState } from '../../names/competitions/teamBattle';
import { Events } from '../../names/Events';
import { Actions, Network } from '../../net/Network';
import { Factory } from '../../widgets/cards/Factory';
import { nameText, STRENGTH_UNIT, seatsOf, strengthOf } from './members';
import type { Member, TeamRecord } from './records';
import { unread } from './TeamBattleCtrl';
import { TeamPopup } from './TeamPopup';

const SETTING = 'window/setting/window';
const MENU_BELOW = 100;

/** The room of the user's own team. */
export class TeamBattleTeam extends TeamPopup {
  protected override readonly guideEvent = Events.Event_Guide_Trigger_EnterTeamBattleTeam;

  private get team(): TeamRecord {
    return this.panel.data.teamData;
  }

  private get userIsHost(): boolean {
    return isUser(seatsOf(this.team).host?.playerId);
  }

  private get input(): EditBox {
    return this.findComponent(`${SETTING}/limit/input_power`, EditBox)!;
  }

  override onCreate(): void {
    const { ctrl } = this.panel;
    const presses = {
      btn_quit: () => ctrl.quitTeam(),
      btn_share: () => ctrl.share(),
      btn_battle: () => Network.Instance.send(Actions.TeamBattleStartMatch, unread),
      // Another press takes it back.
      btn_ready: () =>
        Network.Instance.send(
          Actions.TeamBattleReady,
          seenFirst(() => ctrl.refreshTeam()),
        ),
      btn_change: () => this.swap(),
      btn_setting: () => this.setShown('window/setting', true),
      'setting/btn_close': () => this.setShown('window/setting', false),
      'setting/window/btn_close': () => this.setShown('window/setting', false),
      'setting/window/auto/btn_choose': () => changeTeamSetting(!this.team.autoStartMatch, this.team.needBattlePoint),
      'menus/btn_close': () => this.setShown('window/menus', false),
    };
    for (const [path, press] of Object.entries(presses)) this.onClickNode(`window/${path}`, press);
    this.input.events.on('ended', text => changeTeamSetting(!!this.team.autoStartMatch, strengthOf(text)));
    const icon = this.getNode('window/btn_change/sprite_btn')!;
    this.addTween(tween(icon).set({ angle: 0 }).delay(3).to(1, { angle: 360 }).repeat().start());
  }

  override open(): void {
    this.setShown('window/setting', false);
    super.open();
  }

  refresh(): void {
    const { name, cost, firstReward, hasPass, needBattlePoint, autoStartMatch } = this.team;
    this.showArmy(name, cost, firstReward, hasPass);
    for (const [place, member] of Object.entries(seatsOf(this.team).places))
      this.showSlot(this.getNode(`window/${place}`)!, member);
    this.showButtons();
    this.setShown('window/menus', false);
    if (!this.input.editing) this.input.text = `${Math.ceil(needBattlePoint / STRENGTH_UNIT)}`;
    this.setShown(`${SETTING}/auto/btn_choose/sprite_tick`, !!autoStartMatch);
  }

  private showSlot(slot: Node, member?: Member): void {
    setRichText(slot.find('rich_name'), member ? nameText(member) : '');
    setLabel(slot.find('label_power'), member ? getText('text00361', member.battlePoint) : '');
    setShown(slot.find('sprite_host'), !!member?.isHost);
    setShown(slot.find('sprite_ready'), !!member?.isReady && !member.isHost);
    setShown(slot.find('head/sprite_badge'), !!member);
    for (const part of ['btn_add', 'label_invite']) setShown(slot.find(part), !member);
    if (member) Factory.Instance.createBadgeNodeByStr(member.role, slot.find('head/sprite_badge')!);
    this.onClickNode(slot, () => this.pressSlot(slot, member));
  }

  private showButtons(): void {
    const { userIsHost, team } = this;
    const { guest } = seatsOf(team);
    const isForming = team.state === TeamState.forming;
    const isAwaited = isForming && !guest?.isReady;
    const rest = !isForming ? 'text01560' : isAwaited ? 'text01559' : 'text01558';
    this.setLabel('window/btn_quit/label_btn', getText(userIsHost ? 'text01086' : 'text01087'));
    this.setShown('window/btn_setting', userIsHost);
    this.setShown('window/btn_share', userIsHost && isForming && !guest);
    this.setShown('window/btn_battle', userIsHost && !(isForming && !guest));
    this.setShown('window/btn_ready', !userIsHost);
    this.countDown('window/btn_ready/label_btn', isAwaited ? (team.cd ?? 0) : 0, left =>
      left > 0 ? getText('text01085', Math.ceil(left / 1000)) : getText(rest),
    );
  }

  private pressSlot(slot: Node, member?: Member): void {
    const { data, view } = this.panel;
    if (!member) return data.getInviteData(data.inviteType, () => view.open('invite'));
    if (isUser(member.playerId)) return;
    if (!this.userIsHost) return clickRole(member);
    this.setShown('window/menus', true);
    this.getNode('window/menus/menu')!.y = slot.y - MENU_BELOW;
    this.onClickNode('window/menus/menu/btn_info', () => clickRole(member));
    this.onClickNode('window/menus/menu/btn_del', () => {
      this.setShown('window/menus', false);
      Network.Instance.send(Actions.TeamBattleKickTeam, () => this.panel.ctrl.refreshTeam(), member.playerId);
    });
  }

  private swap(): void {
    const other = this.team.formationMode === Front.host ? Front.guest : Front.host;
    if (this.userIsHost) Network.Instance.send(Actions.TeamBattleSetFormationMode, unread, other);
    else Network.Instance.send(Actions.TeamBattleApplySwap, () => toast('text01088'));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'teambattle:prefab_teambattle_team': TeamBattleTeam['args'];
  }
}
registerComponent('TeamBattleTeam', TeamBattleTeam);

function changeTeamSetting(auto: boolean, battlePoint: number): void {
  Network.Instance.send(Actions.TeamBattleChangeTeamSetting, unread, battlePoint, Number(auto));
}
