import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { Factory } from '../../widgets/cards/Factory';
import { fillSlots } from '../claim/fillSlots';
import { type CellPrefab, commonCells, RecordList } from '../screen/RecordList';
import { clickRole } from '../tips/people';
import { Podium } from './Podium';
import type { RankLine } from './RankLine';

const MEDALS = 3;
const BADGE_SCALE = 0.82;
/** A name that stands alone is in the middle of its row. */
const ABOVE_DETAIL = 18;

/** The paths of a ranking's parts in its view. */
export interface RankSettings {
  table: string;
  podium?: string;
  /** The `rankRow` with the player's own place. */
  own?: string;
  /** A `rankRow` of the ranking's own. */
  cell?: CellPrefab;
  /** A tap on somebody; their detail opens unless this is given. */
  onTap?: (line: RankLine) => void;
}

function openDetail({ playerId }: RankLine): void {
  if (playerId) clickRole({ playerId });
}

/** Fills a `rankRow` of the kit. */
export function fillRankRow(view: BaseView, row: Node, line: RankLine, onTap = openDetail): void {
  const { rank, unranked = 'text00304', name, avatar, badge, score, scoreIcon, detail, rewards } = line;
  const hasMedal = rank >= 1 && rank <= MEDALS;
  setLabel(row.find('label_sort'), rank >= 1 ? rank : getText(unranked));
  setShown(row.find('label_sort'), !hasMedal);
  setShown(row.find('sprite_rank'), hasMedal);
  if (hasMedal) view.setSpriteNode(row.find('sprite_rank'), `ui/medal/${rank}`, GameModule.Common, false);

  setShown(row.find('head/avatar'), !badge && !!avatar);
  setShown(row.find('head/club'), !!badge);
  if (badge) Factory.Instance.createBadgeNode(badge, row.find('head/club')!, BADGE_SCALE);
  else if (avatar) CardFactory.Instance.setAvatarHead(row.find('head/avatar/view/pic')!, avatar);
  setShown(row.find('head/vacant'), !!line.isVacant);
  view.onClickNode(row.find('head'), () => onTap(line));

  setLabel(row.find('label_name'), name);
  setLabel(row.find('label_detail'), detail ?? '');
  row.find('label_name')!.y = detail ? ABOVE_DETAIL : 0;
  setShown(row.find('score'), score !== undefined);
  if (row.find('score')) setLabel(row.find('score/label_score'), score ?? '');
  if (scoreIcon) view.setSpriteNode(row.find('score/icon'), ...scoreIcon, false);
  fillSlots(row.find('rewards'), rewards);
}

/** A ranking: its table and, where the view has them, the podium and the player's own row. */
export class RankList {
  private readonly list: RecordList<RankLine>;
  private readonly podium?: Podium;

  constructor(
    private readonly view: BaseView,
    private readonly settings: RankSettings,
  ) {
    const { table, podium, cell = commonCells.rank, onTap = openDetail } = settings;
    this.list = new RecordList(view, table, cell, (row, line) => fillRankRow(view, row, line, onTap));
    this.podium = podium ? new Podium(view, podium, onTap) : undefined;
  }

  /** From the first place on. */
  show(lines: readonly RankLine[], own?: RankLine | null): void {
    this.list.showFromStart(lines);
    this.podium?.show(lines);
    const row = this.settings.own ? this.view.getNode(this.settings.own) : undefined;
    setShown(row, !!own);
    if (row && own) fillRankRow(this.view, row, own, this.settings.onTap);
  }
}
