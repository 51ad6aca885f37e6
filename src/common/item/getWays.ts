import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { mainGuide } from '../../model/guides';
import { type GotoEntry, gotoEntriesOf } from '../../model/records/GotoEntry';
import type { SquadPlace } from '../../model/records/squad/SquadPlace';
import { User } from '../../model/User';
import { GameModule } from '../../names/GameModule';
import { GotoUtil } from '../goto/GotoUtil';
import { toast } from '../tips/toast';

const LINES = 5;
const PRIMARY = 'texture/btn/sprite_btn1new/spriteFrame';
const SECONDARY = 'texture/btn/sprite_btn2_small/spriteFrame';

/** A stage that the player has reached stands out; a later one leads to the map only. */
function buttonOf(entry: string): [textKey: string, picture: string] {
  const parts = entry.split(':');
  if (!entry.includes('Army') || parts.length === 1) return ['text00298', SECONDARY];
  return Number(parts.at(-1)) > User.Instance.armyId ? ['text00550', SECONDARY] : ['text00551', PRIMARY];
}

/**
 * Lists in a `getWays` of the kit the first ways to get an item.
 * @param leave closes the dialog
 * @param returnRecord goes with each jump, so that a stage can lead back
 */
export function showGetWays(
  view: BaseView,
  path: string,
  item: GotoEntry,
  leave: () => void,
  returnRecord?: SquadPlace,
): void {
  const entries = gotoEntriesOf(item).slice(0, LINES);
  view.setShown(`${path}/empty`, !entries.some(({ gotoStr }) => gotoStr));
  for (let i = 0; i < LINES; i++) {
    const line = `${path}/view/content/line${i + 1}`;
    const entry = entries[i];
    view.setShown(line, !!entry?.gotoStr);
    if (!entry?.gotoStr) continue;
    const [textKey, picture] = buttonOf(entry.gotoStr);
    view.setLabel(`${line}/label_task`, GotoUtil.Instance.simGoToTxt(entry.gotoStr) ?? '');
    view.setLabel(`${line}/btn_goto/txt`, getText(textKey));
    view.setSpriteNode(`${line}/btn_goto`, picture, GameModule.Common, false);
    view.onClickNode(`${line}/btn_goto`, () => {
      // A jump would sweep away the rewards that the tutorial waits to see closed.
      if (!mainGuide.finish()) return toast('goto.afterGuide');
      GotoUtil.Instance.simGoTo(entry, leave, returnRecord);
    });
  }
}
