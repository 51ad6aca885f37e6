import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { ColorAuto } from '../../names/ColorAuto';
import { GameModule } from '../../names/GameModule';
import { Factory } from '../../widgets/cards/Factory';
import { RecordList } from '../screen/RecordList';
import { clickRole } from '../tips/people';
import type { RankLine } from './RankLine';

/** A past match against another club. */
export interface MatchLine extends Pick<RankLine, 'name' | 'playerId' | 'detail'> {
  badge: NonNullable<RankLine['badge']>;
  /** The host's first. */
  goals: readonly number[];
  isHost: boolean;
  /** The other club has challenged the user. */
  isDefence: boolean;
  /** Places or points that it has brought. */
  change: number;
}

const BADGE_SCALE = 0.82;
const SCORE_COLORS = ['#D12020', '#209405', '#1f68c2'];

/** The two numbers of a text like "2:1". */
export const goalsOf = (score: string): number[] => score.split(':').map(Number);

function fillMatchRow(view: BaseView, row: Node, line: MatchLine): void {
  const { name, playerId, detail, badge, goals, isHost, isDefence, change } = line;
  const [own, other] = isHost ? goals : [goals[1], goals[0]];
  setLabel(row.find('label_name'), name);
  setLabel(row.find('label_detail'), detail ?? '');
  setLabel(row.find('label_point'), getText('text00363', own, other), SCORE_COLORS[Math.sign(own - other) + 1]);
  setLabel(row.find('label_sort'), Math.abs(change), `#${change < 0 ? ColorAuto.red : ColorAuto.Green0}`);
  setShown(row.find('sprite_arrow_up'), change > 0);
  setShown(row.find('sprite_arrow_down'), change < 0);
  setShown(row.find('defend'), isDefence);
  Factory.Instance.createBadgeNode(badge, row.find('head')!, BADGE_SCALE);
  view.onClickNode(row.find('head'), () => playerId && clickRole({ playerId }));
}

/** The user's past matches in a table. */
export class MatchList extends RecordList<MatchLine> {
  constructor(view: BaseView, tablePath: string) {
    super(view, tablePath, ['list/prefab_match_row', GameModule.Common], (row, line) => fillMatchRow(view, row, line));
  }
}
