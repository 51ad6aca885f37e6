import { RecordList } from '../../../common/screen/RecordList';
import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Node } from '../../../engine/scene/Node';
import type { OddsEntry } from '../../../model/records/DrawRecord';
import { DropTypes } from '../../../names/DropTypes';
import { GameModule } from '../../../names/GameModule';
import { openItemDetail, openMemberDetail } from '../../../widgets/cards/detailDialogs';
import { headPortrait } from '../../../widgets/cards/playerPictures';
import { positionPath } from '../../../widgets/cards/positions';
import type { Odds } from '../records';

/** The entry that stands for all players whom a list does not name. */
const ANYBODY = 'user';

const isJersey = ({ dropType }: OddsEntry) => dropType === DropTypes.Cloth || dropType === DropTypes.ClothPiece;

function scoreOf({ dropType, num = 0, quality = 0, season, sp }: OddsEntry): number {
  const kinds: Record<number, number> = {
    [DropTypes.Cloth]: 500_000,
    [DropTypes.ClothPiece]: 400_000 + num,
    [DropTypes.Member]: 1_000_000 + quality,
  };
  return (kinds[dropType ?? 0] ?? 0) + (season === 1 || season === 2 ? 20_000_000 : 0) + (sp === 1 ? 10_000_000 : 0);
}

/** The entry for anybody else takes what the others leave of 100 %. */
export function withRest({ normalCall: { members } }: Odds): Odds {
  const rest = members.find(({ dropType, pic }) => dropType === DropTypes.Member && pic === ANYBODY);
  const missing = 1 - members.reduce((sum, { prob }) => sum + prob, 0);
  const filled = members.map(entry => (entry === rest ? { ...entry, prob: entry.prob + missing } : entry));
  return { normalCall: { members: filled } };
}

/** The most desired first. */
export const listOdds = (entries: readonly OddsEntry[]): OddsEntry[] =>
  [...entries].sort((a, b) => scoreOf(b) - scoreOf(a));

function openEntry(entry: OddsEntry): void {
  if (!isJersey(entry)) return openMemberDetail({ id: entry.id });
  const name = entry.dropType === DropTypes.ClothPiece ? getText('text01386', entry.skillName) : entry.skillName;
  const jersey = { ...entry, pic: `icon_number${entry.action}`, name, dontShowNum: true };
  openItemDetail(jersey);
}

function fillOddsCell(view: BaseView, cell: Node, entry: OddsEntry): void {
  const { dropType, quality, prob, num, season, sp, line, pic, action } = entry;
  const picture = (name: string, path: string, module: string = GameModule.Common) =>
    view.setSpriteNode(cell.find(name), path, module, false);
  picture('sprite_bg', `texture/bg/sprite_item_bg${quality}`);
  if (isJersey(entry)) picture('sprite_card', `texture/res/sprite_icon_number${action}`);
  else {
    picture('sprite_card', ...headPortrait(pic));
    picture('sprite_type', positionPath(line));
  }
  setShown(cell.find('sprite_type'), !isJersey(entry));
  setShown(cell.find('sprite_spice'), dropType === DropTypes.ClothPiece);
  setShown(cell.find('sp'), sp === 1);
  for (const mark of [1, 2]) setShown(cell.find(`season${mark}`), season === mark);
  setLabel(cell.find('label_num'), num || '');
  setLabel(cell.find('label_prop'), getText('text00013', (100 * prob).toFixed(2)));
  view.onClickNode(cell, () => openEntry(entry));
}

/** The table of a window of chances. */
export const oddsList = (view: BaseView): RecordList<OddsEntry> =>
  new RecordList(view, 'window/list', 'prefab_drop_prop_node', (cell, entry) => fillOddsCell(view, cell, entry));
