import { getText } from '../../core/text/LanguageMgr';
import { ATTR_KEYS } from '../../names/squad/attrs';
import { SubPanel } from '../frame/SubPanel';
import type { CoachProgress } from './records';

/** What a candidate would add to the players. */
export class CoachAttr extends SubPanel<CoachProgress> {
  protected readonly prefab = 'prefab_coach_attr';

  protected draw({ attrs }: CoachProgress): void {
    for (const key of ATTR_KEYS)
      this.root.setLabel(this.part(`window/attrs/${key}/label_attr_num`), getText('text00013', Math.floor(attrs[key])));
  }
}
