import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setRichText } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { triggerGuide } from '../../model/guideEvents';
import { Events } from '../../names/Events';
import { ATTR_KEYS } from '../../names/squad/attrs';
import { effectText } from './effectText';
import type { SingleCollectible } from './records';

/** Fills the page of the single collectible. */
export function CPFHLX(page: Node, { effectIntro2, effectIntro, intro, addAttr }: SingleCollectible): void {
  setLabel(page.find('label_intro'), intro);
  setRichText(page.find('passive/rich_base'), effectText(effectIntro2));
  setRichText(page.find('passive/rich_passive'), effectText(effectIntro));
  for (const key of ATTR_KEYS)
    setLabel(page.find(`passive/attrs/attr_${key}/num`), getText('text00368', addAttr?.[key] ?? 0));
  triggerGuide(Events.Event_Guide_Trigger_EnterCollectDetail);
}
