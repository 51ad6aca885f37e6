/*
 * Ties link skill codes to the flow classes that play them; the tables are filled when this module
 * is loaded, so it has to be imported for its effect.
 */
import { LinkSkill } from '../../../names/match/skills';
import { defineFlows, definePartnerFlows } from '../registry';
import { DZSYFlow } from './DZSYFlow';
import { FJLXCounterFlow } from './FJLXCounterFlow';
import { FJLXFlow } from './FJLXFlow';
import { HLFRFlow } from './HLFRFlow';
import { QSBFFlow } from './QSBFFlow';
import { SDZSFlow } from './SDZSFlow';
import { SJHFFlow } from './SJHFFlow';
import { TXFCFlow } from './TXFCFlow';
import { XWZFlow } from './XWZFlow';
import { XZBWFlow } from './XZBWFlow';
import { XZQFlow } from './XZQFlow';
import { YDJGFlow } from './YDJGFlow';

definePartnerFlows({
  [LinkSkill.xwz]: XWZFlow,
  [LinkSkill.xzbw]: XZBWFlow,
  [LinkSkill.sdzs]: SDZSFlow,
  [LinkSkill.qsbf]: QSBFFlow,
  [LinkSkill.sjhf]: SJHFFlow,
});
// The base class does not settle which table a flow belongs in: TXFCFlow extends LinkFlow like the
// five above, while XZQFlow and YDJGFlow extend BaseFlow.
defineFlows('link', {
  [LinkSkill.txfc]: TXFCFlow,
  [LinkSkill.dzsy]: DZSYFlow,
  [LinkSkill.fjlx]: FJLXFlow,
  [LinkSkill.fjlx_counter]: FJLXCounterFlow,
  [LinkSkill.xzq]: XZQFlow,
  [LinkSkill.ydjg]: YDJGFlow,
  [LinkSkill.hlfr]: HLFRFlow,
});
