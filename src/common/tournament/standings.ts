import { getText } from '../../core/text/LanguageMgr';
import { Tool } from '../../core/util/Tool';
import { type MaybeNode, setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import type { GroupMatch, StandingRecord } from '../../model/records/competitions/tournament';
import { MatchState } from '../../names/competitions/tournament';
import { serverText, updateTeam } from './teams';
import { dayPrefix, updateMatchBtn } from './times';

const OWN_COLOR = '#f8d92d';

const COLUMNS = {
  label_name: 'name',
  label_server: 'serverId',
  label_win: 'wins',
  label_draw: 'evens',
  label_lose: 'fails',
  label_winball: 'goals',
  label_loseball: 'fumbles',
  label_score: 'points',
} as const satisfies Record<string, keyof StandingRecord>;

/** Fills the rows of a `standingRows` of the kit; those that are left stay blank. */
export function showStandings(rows: MaybeNode, lines: readonly StandingRecord[], color = '#C3C2F0'): void {
  for (const [i, row] of rows?.children.entries() ?? []) {
    const line: StandingRecord | undefined = lines[i];
    const write = (name: string, text: string | number = ' ') =>
      setLabel(row.find(name), text, line?.isSelf ? OWN_COLOR : color);
    write('label_rank', line && getText('text00757', i + 1));
    for (const [name, field] of Object.entries(COLUMNS)) write(name, line?.[field]);
  }
}

/** The user has played all his matches. */
export const isPlayedOut = ({ round, matchState }: GroupMatch, lastRound: number): boolean =>
  round === lastRound && matchState === MatchState.played;

/** Fills the `fixturePanel` of a screen and the bubble of its schedule button. What lies ahead is hidden when all is over. */
export function showFixture(screen: Node, match: GroupMatch, isOver: boolean): void {
  const { attTeam, defTeam, matchTime, reward } = match;
  updateTeam(screen.find('top/team/left'), attTeam, serverText(attTeam.serverId));
  updateTeam(screen.find('top/team/right'), defTeam, serverText(defTeam.serverId));
  setLabel(screen.find('top/label_time'), getText('text00775', dayPrefix(matchTime), Tool.ms2HM1(matchTime)));
  const [prize] = reward;
  setRichText(screen.find('top/reward/rich_reward'), prize ? getText('text00776', prize.pic, prize.num) : '');
  updateMatchBtn(screen, isOver ? 0 : matchTime);
  for (const name of ['label_time', 'reward', 'btn_format', 'btn_enter', 'label_countdown'])
    setShown(screen.find(`top/${name}`), !isOver);
}
