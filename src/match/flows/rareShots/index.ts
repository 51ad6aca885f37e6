import { defineFlows } from '../registry';
import { QDBSFlow } from './QDBSFlow';
import { WulongFlow } from './WulongFlow';
import { XJZJFlow } from './XJZJFlow';
import { YuanSheFlow } from './YuanSheFlow';

defineFlows('play', { YuanShe: YuanSheFlow, Wulong: WulongFlow, XJZJ: XJZJFlow, QDBS: QDBSFlow });
