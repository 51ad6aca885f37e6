import { Skill } from '../../names/match/skills';
import { DGYRFlow } from './defenders/DGYRFlow';
import { EYTXFlow } from './defenders/EYTXFlow';
import { GQFSFlow } from './defenders/GQFSFlow';
import { GSFlow } from './defenders/GSFlow';
import { KKKKFlow } from './defenders/KKKKFlow';
import { PHSYFlow } from './defenders/PHSYFlow';
import { SMFlow } from './defenders/SMFlow';
import { SYSFlow } from './defenders/SYSFlow';
import { WBBSFlow } from './defenders/WBBSFlow';
import { YHBYFlow } from './defenders/YHBYFlow';
import { BFGRFlow } from './keepers/BFGRFlow';
import { BSTNLFlow } from './keepers/BSTNLFlow';
import { EMPJFlow } from './keepers/EMPJFlow';
import { GLYFlow } from './keepers/GLYFlow';
import { LSSHSFJMS } from './keepers/LSSHSFJMS';
import { ASYQFlow } from './midfielders/ASYQFlow';
import { CHGRFlow } from './midfielders/CHGRFlow';
import { CLSQFlow } from './midfielders/CLSQFlow';
import { HTEZWFlow } from './midfielders/HTEZWFlow';
import { SDJGFlow } from './midfielders/SDJGFlow';
import { YHCDFlow } from './midfielders/YHCDFlow';
import { ZFYTLFlow } from './midfielders/ZFYTLFlow';
import { ZQEGYFlow } from './midfielders/ZQEGYFlow';
import { defineSkillFlows } from './registry';
import { GWZYFlow } from './shooters/GWZYFlow';
import { HXHJCFlow } from './shooters/HXHJCFlow';
import { LDJDSFlow } from './shooters/LDJDSFlow';
import { MRCFFlow } from './shooters/MRCFFlow';
import { WXWBFlow } from './shooters/WXWBFlow';
import { TTZDFlow } from './square/TTZDFlow';

defineSkillFlows({
  [Skill.htezw]: { flow: HTEZWFlow, at: 'opening' },

  [Skill.phsy]: { flow: PHSYFlow, at: 'beforeDuel' },
  [Skill.dgyr]: { flow: DGYRFlow, at: 'beforeDuel' },
  [Skill.gqfs]: { flow: GQFSFlow, at: 'besideDuel' },
  [Skill.kkkk]: { flow: KKKKFlow, at: 'insteadOfDuel' },
  [Skill.zqegy]: { flow: ZQEGYFlow, at: 'pastMarkers' },
  [Skill.sdjg]: { flow: SDJGFlow, at: 'solo' },
  [Skill.clsq]: { flow: CLSQFlow, at: 'solo' },
  [Skill.asyq]: { flow: ASYQFlow, at: 'dribble' },
  [Skill.chgr]: { flow: CHGRFlow, at: 'dribble' },

  [Skill.zfytl]: { flow: ZFYTLFlow, at: 'insteadOfPass' },
  [Skill.yhcd]: { flow: YHCDFlow, at: 'lob' },
  [Skill.ttzd]: { flow: TTZDFlow, at: 'squarePass' },

  [Skill.gs]: { flow: GSFlow, at: 'beforeBreak' },
  [Skill.sys]: { flow: SYSFlow, at: ['afterBreak', 'beforeShot'] },
  [Skill.SM]: { flow: SMFlow, at: ['afterBreak', 'beforeShot'] },
  [Skill.yhby]: { flow: YHBYFlow, at: ['beforeBreak', 'beforeShot'] },
  [Skill.wxwb]: { flow: WXWBFlow, at: 'insteadOfShot' },
  [Skill.gwzy]: { flow: GWZYFlow, at: 'insteadOfShot' },
  [Skill.eytx]: { flow: EYTXFlow, at: ['beforeBreak', 'insteadOfShot'] },
  [Skill.wbbs]: { flow: WBBSFlow, at: 'insteadOfShot' },

  [Skill.bstnl]: { flow: BSTNLFlow, at: 'keeper' },
  [Skill.bfgr]: { flow: BFGRFlow, at: 'keeper' },
  [Skill.empj]: { flow: EMPJFlow, at: 'keeper' },
  [Skill.gly]: { flow: GLYFlow, at: 'keeper' },
  [Skill.lsshs_fjms]: { flow: LSSHSFJMS, at: 'keeper' },

  [Skill.hxhjc]: { flow: HXHJCFlow, at: 'cross' },
  [Skill.mrcf]: { flow: MRCFFlow, at: 'runUp' },
  [Skill.ldjds]: { flow: LDJDSFlow, at: 'ownShot' },
});
