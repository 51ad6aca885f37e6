import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { DGYRFlow } from './DGYRFlow';
import { EYTXFlow } from './EYTXFlow';
import { GQFSFlow } from './GQFSFlow';
import { GSFlow } from './GSFlow';
import { KKKKFlow } from './KKKKFlow';
import { PHSYFlow } from './PHSYFlow';
import { SMFlow } from './SMFlow';
import { SYSFlow } from './SYSFlow';
import { WBBSFlow } from './WBBSFlow';
import { YHBYFlow } from './YHBYFlow';

defineFlows('skill', {
  [Skill.kkkk]: KKKKFlow,
  [Skill.phsy]: PHSYFlow,
  [Skill.dgyr]: DGYRFlow,
  [Skill.gqfs]: GQFSFlow,
  [Skill.gs]: GSFlow,
  [Skill.sys]: SYSFlow,
  [Skill.SM]: SMFlow,
  [Skill.yhby]: YHBYFlow,
  [Skill.eytx]: EYTXFlow,
  [Skill.wbbs]: WBBSFlow,
});
