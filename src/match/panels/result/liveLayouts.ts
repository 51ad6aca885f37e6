import { getText } from '../../../core/text/LanguageMgr';
import type { MatchResult } from '../../../model/records/match/MatchResult';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import { MusicRes } from '../../../names/MusicRes';
import { Outcome } from '../../../names/match/battle';
import { upTo } from '../../../names/upTo';
import { Factory } from '../../../widgets/cards/Factory';
import { playSound, showTeamBadge } from '../media';
import type { PanelNodes } from '../PanelNodes';
import { countriesOf } from '../teams';
import { finalScore } from './finalScore';
import { updatePipeiRank } from './ladderPanel';
import { arrange, type Places, showOutcome, showScores, showSides } from './scoreBlock';

const BELOW_TEAMS: Places = {
  sprite_result: [0, 222],
  sprite_score_bg: [-1.7, -266],
  rich_score_left: [-90, -272],
  rich_score_right: [90, -272],
  label_score_mid: [0, -265],
};

const ABOVE_LADDER: Places = {
  sprite_result: [0, 270],
  sprite_score_bg: [-1.7, -20.3],
  rich_score_left: [-90, -22.7],
  rich_score_right: [90, -22.7],
  label_score_mid: [0, -24.9],
  label_name_left_user: [-188, -22.7],
  label_name_left_guest: [-188, -22.7],
  label_name_right_user: [198, -22.7],
  label_name_right_guest: [198, -22.7],
};

const REWARD_SLOTS = 5;

const outcomeOf = (hostHasWon: boolean, isGuest: boolean): Outcome =>
  hostHasWon === isGuest ? Outcome.lost : Outcome.won;

/** The result of a match between servers, or of the world event: both teams, and the score below them. */
export function updateKFMatch(screen: PanelNodes, { result }: MatchResult): void {
  const { battle } = screen;
  const { attTeam, defTeam, metaData } = battle.data;
  const [host, guest] = finalScore(String(result), battle.traits.cup);
  showScores(screen, host, guest);
  showSides(screen);
  screen.show('kfmatch');
  screen.hide('label_name_left_user', 'label_name_left_guest', 'label_name_right_user', 'label_name_right_guest');
  arrange(screen, BELOW_TEAMS);
  showOutcome(screen, host.total === guest.total ? Outcome.draw : outcomeOf(host.total > guest.total, battle.isGuest));
  const teams = [
    ['left', 'host', attTeam, metaData?.hostInfo],
    ['right', 'guest', defTeam, metaData?.guestInfo],
  ] as const;
  for (const [side, role, team, info] of teams) {
    showTeamBadge(screen.get(`kfmatch/${side}_badge`), team.badge, countriesOf(battle)[side], {
      club: 1.1,
      country: 1.4,
    });
    screen.setText(`kfmatch/label_${role}_name`, team.name);
    screen.setText(`kfmatch/label_${role}_server`, info ? getText('text00413', info.serverName) : '');
  }
}

/** The result of the matchmaking ladder. It knows no draw: level goals count for the guest. */
export function updatePipei(screen: PanelNodes, record: MatchResult): void {
  const [host, guest] = finalScore(String(record.result), true);
  const outcome = outcomeOf(host.total > guest.total, screen.battle.isGuest);
  arrange(screen, ABOVE_LADDER);
  showScores(screen, host, guest);
  showSides(screen);
  showOutcome(screen, outcome);
  playSound(outcome === Outcome.won ? MusicRes.LeagueWin : MusicRes.LeagueLose);
  updatePipeiRank(screen, record);
  if (record.reward?.length) showRewards(screen, record.reward);
}

function showRewards(screen: PanelNodes, rewards: RewardRecord[]): void {
  screen.show('reward');
  for (const k of upTo(REWARD_SLOTS)) {
    const slot = screen.get(`reward/rewards/${k}`);
    slot.active = k <= rewards.length;
    if (slot.active) Factory.Instance.createCardNode(rewards[k - 1], slot, false, true, false);
  }
}
