import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import { User } from '../../../model/User';
import { ColorAuto } from '../../../names/ColorAuto';
import { FuncId } from '../../../names/FuncId';
import { GameModule } from '../../../names/GameModule';
import { SceneType } from '../../../names/town';
import { Actions, Network } from '../../../net/Network';
import { goToScreen } from '../../goto/goToScreen';
import { TipManager } from '../../tips/TipManager';
import { Bubble } from './Bubble';

/** Somebody asks the player into their team for a match of two. */
export interface TeamInvite {
  playerName: string;
  teamname: string;
  name: string;
  teamId: string | number;
  armyId: number;
  matchKey?: string | null;
}

declare module '../../../net/Replies' {
  interface Replies {
    'fcmatch@getInviteList': { inviteList?: TeamInvite[] | null };
  }
}

/** The question of a stage invitation, by its flag. */
const STAGE_QUESTIONS: Partial<Record<number, string>> = { 1: 'text01236', 2: 'text01239' };

const ask = (question: string, onYes: () => void, onNo: () => void) =>
  TipManager.Instance.showWindow(question, getText('text01237'), getText('text01238'), onYes, onNo);

/** The bubbles of invitations: to a team, to the coffee house, and to the stage show. */
export class Invitations {
  private readonly team: Bubble;
  private readonly coffee: Bubble;
  private readonly stage: Bubble;

  constructor(private readonly root: BaseView) {
    this.team = new Bubble(root, 'inviteBubble');
    this.coffee = new Bubble(root, 'coffeeBubble');
    this.stage = new Bubble(root, 'lls');
  }

  readonly updateInviteBubble = (): void =>
    this.team.showCount(User.Instance.teamBattleInviteNum, () => this.clickInviteBubble());

  readonly updateCoffeeBubble = (): void => this.coffee.showCount(User.Instance.coffeeBubble, clickCoffeeBubble);

  readonly updateLLs = (): void => {
    const user = User.Instance;
    const invite = user.llsTip?.invite;
    if (!invite || !user.isFuncOpen(FuncId.Laolunsi)) return this.stage.hide();
    const question = STAGE_QUESTIONS[invite.flag];
    if (!question) return;
    user.llsTip = undefined;
    const go = () => {
      goToScreen('Union:stage');
      this.stage.hide();
    };
    this.stage.show(() => ask(getText(question), go, () => this.stage.hide()));
  };

  readonly hideLLsTip = (): void => {
    User.Instance.llsTip = undefined;
    this.stage.hide();
  };

  private clickInviteBubble(): void {
    Network.Instance.send(
      Actions.TeamBattleGetInviteList,
      this.root.whileOpen(({ data }) => {
        if (data.inviteList?.length) this.offer(data.inviteList[0]);
      }),
    );
  }

  private offer({ playerName, teamname, name, teamId, armyId, matchKey }: TeamInvite): void {
    const { orange } = ColorAuto;
    const answered = () => {
      User.Instance.teamBattleInviteNum = Math.max(0, User.Instance.teamBattleInviteNum - 1);
      this.updateInviteBubble();
    };
    const joined = () => {
      answered();
      void gcore.uiMgr.openPanel('prefab_teambattle', GameModule.TeamBattle, true);
    };
    ask(
      getText('text01240', orange, escapeText(playerName), orange, escapeText(teamname), escapeText(name)),
      () => Network.Instance.send(Actions.TeamBattleJoinTeam, joined, teamId, armyId, matchKey ?? ''),
      () => Network.Instance.send(Actions.TeamBattleRefuse, answered, teamId, matchKey ?? ''),
    );
  }
}

function clickCoffeeBubble(): void {
  const open = ({ data }: { data: unknown }) =>
    void gcore.uiMgr.openUI('prefab_scene_canvas', GameModule.Scene, null, SceneType.coffee, () => {}, data);
  TipManager.Instance.getCoffeeBubbleList(() => Network.Instance.send(Actions.CoffeeEnterRoom, open, ''));
}
