import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ColorAuto } from '../../names/ColorAuto';
import { Factory } from '../../widgets/cards/Factory';
import type { LeagueClub, LeagueRecord, Opponent } from './records';

const COLUMNS = {
  label_name: 'name',
  label_win: 'wins',
  label_peace: 'evens',
  label_lose: 'fails',
  label_enterball: 'goals',
  label_loseball: 'fumbles',
  label_score: 'points',
} as const;

/** `plainBadge` stands for that of a club without one. */
export function showBadge(holder: Node, { pic, star }: LeagueClub, plainBadge: string): void {
  Factory.Instance.createBadgeNode({ pic: pic || plainBadge, star }, holder, 1);
}

/** One side of the next fixture. */
export function showFixtureSide(side: Node, club: Opponent): void {
  setLabel(side.find('label_teamName'), club.name);
  setLabel(side.find('rank/label_rank'), getText('text00845', club.rank));
  setLabel(side.find('score/label_score'), getText('text00846', club.wins, club.evens, club.fails));
  showBadge(side.find('sprite_team_logo')!, club, 'sprite_badge_10');
}

export function showTable(lines: readonly Node[], standings: LeagueRecord['teamRankList']): void {
  for (const [index, line] of lines.entries()) {
    const standing = standings[index];
    line.active = !!standing;
    if (!standing) continue;
    const color = `#${standing.isSelf ? ColorAuto.Yellow : ColorAuto.White}`;
    for (const [name, field] of Object.entries(COLUMNS)) setLabel(line.find(name), standing[field], color);
  }
}

/** What the journey does to the team. */
export function showEffect(plate: Node, fraction: number): void {
  const isBonus = fraction >= 0;
  const percent = Math.round(Math.abs(fraction) * 10_000) / 100;
  const amount = plate.find('label_buff/richText_num')!;
  setLabel(plate.find('label_buff'), getText(isBonus ? 'text00840' : 'text00841'));
  setRichText(amount, getText('league.effect', isBonus ? ColorAuto.Green : ColorAuto.Red, percent));
  setShown(amount.find('sprite_up_arrow'), isBonus);
  setShown(amount.find('sprite_down_arrow'), !isBonus);
}
