import { core } from '../../../core/core';
import { gcore } from '../../../core/gcore';
import { getText } from '../../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import type { TeamShare } from '../../../model/records/society/ChatShares';
import type { ChatMsg } from '../../../model/social/ChatMsg';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { ChatType } from '../../../names/society/chat';
import { Actions, Network } from '../../../net/Network';
import { ChannelPage } from './ChannelPage';
import { chooseSide, isOwn, type MessageItem, showAge, showBadge } from './messageRow';

const POST = { x: 613, y: 175 };
/** Strength is told in ten thousands. */
const POWER_UNIT = 10_000;

/** Teams that look for a partner. */
export class SocializeTeam extends ChannelPage {
  protected readonly prefabs = ['prefab_socialize_team', 'prefab_socialize_team_node'];
  protected readonly channel = { type: ChatType.team, event: Events.Event_SocialGetNewTeamMsg, list: 'list_view' };

  override close(): void {
    this.host.social.hasNewTeamMsg = false;
    super.close();
  }

  protected override onOpen(): void {
    this.host.social.hasNewTeamMsg = false;
    core.message.dispatchEvent(Events.Event_UpdateDialogTips);
  }

  protected measure(message: ChatMsg): MessageItem {
    return { content: '', data: message, ...POST };
  }

  protected fill(row: Node, { data: post }: MessageItem): void {
    const team = post.shareData as TeamShare;
    const side = chooseSide(row, post);
    const power = Math.ceil(team.battlePoint / POWER_UNIT);
    setLabel(side.find('label_name'), isOwn(post) ? post.from : getText('text00809', post.from, post.fromServerName));
    setRichText(side.find('label_type'), getText('text00959', escapeText(team.teamname), escapeText(team.name)));
    setRichText(side.find('label_power'), power > 0 ? getText('text00961', power) : getText('text00960'));
    showAge(this.host, side.find('label_time'), post);
    showBadge(row, post);
    this.host.onClickNode(side.find('btn_goto'), () => this.clickJoin(team));
  }

  private clickJoin({ teamId, armyId, matchKey }: TeamShare): void {
    const enter = () => {
      this.host.clickClose();
      void gcore.uiMgr.openPanel('prefab_teambattle', GameModule.TeamBattle, true);
    };
    Network.Instance.send(Actions.TeamBattleJoinTeam, enter, teamId, armyId, matchKey ?? '');
  }
}
