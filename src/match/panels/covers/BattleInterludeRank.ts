import { tween } from '../../../engine/motion/tween/Tween';
import type { LadderSideInfo, PipeiRecord, TeamRecord } from '../../../model/records/match/MatchRecord';
import { BattleType } from '../../../names/match/battle';
import { Factory } from '../../../widgets/cards/Factory';
import { MatchPanel, type PanelSettings } from '../MatchPanel';
import { ladderPicture, matchmakingBadge, sideColors } from '../media';
import type { PanelNodes } from '../PanelNodes';

type Standing = Pick<LadderSideInfo, 'battlePoint' | 'rankName' | 'serverName'>;

const ENTRY_TIME = 0.4;
const BADGE_SCALE = 0.6;

/** The cover of a ladder match while it loads: both teams with their strength, division and server. */
export class BattleInterludeRank extends MatchPanel {
  protected readonly settings: PanelSettings = { prefab: 'prefab_battle_interluderank', layer: 'layer2', shown: true };

  /** It covers the screen from the start, and stays until `end`. */
  show(onCovered?: () => void): void {
    onCovered?.();
  }

  /** It always stays one more second, so that it can be read. */
  end(onEnd?: () => void): void {
    this.nodes.later(1, () => {
      this.hide();
      onEnd?.();
    });
  }

  protected override build(done: () => void): void {
    const { data, battleType, isGuest } = this.battle;
    const [host, guest] = [this.nodes.part('host'), this.nodes.part('guest')];
    const { left, right } = sideColors(isGuest);
    host.setPicture('sprite_bg', `interluderank/sprite_${left}_left`);
    guest.setPicture('sprite_bg', `interluderank/sprite_${right}_right`);
    if (battleType === BattleType.pipei) {
      showMatchmaking(host, data.attTeam, data.pipeiData?.players[0]);
      showMatchmaking(guest, data.defTeam, data.pipeiData?.players[1]);
    } else {
      showRanked(host, data.attTeam, data.metaData?.hostArenaInfo);
      showRanked(guest, data.defTeam, data.metaData?.guestArenaInfo);
    }
    this.animate(tween(host.root).to(ENTRY_TIME, { x: -95, y: 219.5 }));
    this.animate(tween(guest.root).to(ENTRY_TIME, { x: 94, y: -161.5 }));
    done();
  }
}

function showTeam(half: PanelNodes, name: string, badge: string, standing: Standing | undefined): void {
  half.setText('label_name', name);
  half.setText('label_power', standing?.battlePoint ?? '');
  half.setText('label_rank', standing?.rankName ?? '');
  half.setText('label_server', standing?.serverName ?? '');
  Factory.Instance.createBadgeNodeByStr(badge, half.get('head'), BADGE_SCALE);
}

function showRanked(half: PanelNodes, team: TeamRecord, info: LadderSideInfo | undefined): void {
  showTeam(half, team.name, team.badge, info);
  half.setShown('sprite_rankfont', !!info?.rankPicNum);
  if (info) half.setPicture('sprite_rank', ladderPicture(info.rankPic));
  if (info?.rankPicNum) half.setPicture('sprite_rankfont', ladderPicture(`lv${info.rankPicNum}`));
}

function showMatchmaking(half: PanelNodes, team: TeamRecord, player: PipeiRecord['players'][number] | undefined): void {
  showTeam(half, team.name || (player?.playerId ?? ''), team.badge, player);
  half.hide('sprite_rankfont');
  if (player) half.setPicture('sprite_rank', matchmakingBadge(player.rank));
}
