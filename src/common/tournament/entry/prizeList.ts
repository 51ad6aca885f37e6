import { getText } from '../../../core/text/LanguageMgr';
import type { BaseView } from '../../../core/view/BaseView';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { PlacePrize } from '../../../model/records/competitions/tournament';
import { TOOK_PART } from '../../../names/competitions/worldCup';
import { fillSlots } from '../../claim/fillSlots';
import { RecordList } from '../../screen/RecordList';

const MEDALS = 3;

/** What each place of a cup brings, in a dialog's table of the kit's `prizeRow`s. */
export const prizeList = (view: BaseView): RecordList<PlacePrize> =>
  new RecordList<PlacePrize>(view, 'window/tbList', 'prefab_itemNode', (row, { rank, reward }) => {
    const hasMedal = rank <= MEDALS;
    const words = rank === TOOK_PART ? getText('text01154') : getText('text01003', rank);
    setLabel(row.find('txtSort'), hasMedal ? '' : words);
    setShown(row.find('iconSort'), hasMedal);
    if (hasMedal) view.setSpriteNode(row.find('iconSort'), `sort_${rank}/spriteFrame`, view.module, false);
    fillSlots(row.find('rewards'), reward);
  });
