import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { BFGRFlow } from './BFGRFlow';
import { BSTNLFlow } from './BSTNLFlow';
import { EMPJFlow } from './EMPJFlow';
import { GLYFlow } from './GLYFlow';
import { LSSHSFJMS } from './LSSHSFJMS';

defineFlows('skill', {
  [Skill.bstnl]: BSTNLFlow,
  [Skill.bfgr]: BFGRFlow,
  [Skill.empj]: EMPJFlow,
  [Skill.gly]: GLYFlow,
  [Skill.lsshs_fjms]: LSSHSFJMS,
});
