import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { GWZYFlow } from './GWZYFlow';
import { HXHJCFlow } from './HXHJCFlow';
import { LDJDSFlow } from './LDJDSFlow';
import { MRCFFlow } from './MRCFFlow';
import { SJKFlow } from './SJKFlow';
import { WXWBFlow } from './WXWBFlow';

defineFlows('skill', {
  [Skill.mrcf]: MRCFFlow,
  [Skill.ldjds]: LDJDSFlow,
  [Skill.wxwb]: WXWBFlow,
  [Skill.sjk]: SJKFlow,
  [Skill.gwzy]: GWZYFlow,
  [Skill.hxhjc]: HXHJCFlow,
});
