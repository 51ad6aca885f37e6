/*
 * Ties each midfielder skill to the flow class that plays it.
 */
import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { ASYQFlow } from './ASYQFlow';
import { CHGRFlow } from './CHGRFlow';
import { CLSQFlow } from './CLSQFlow';
import { HTEZWFlow } from './HTEZWFlow';
import { SDJGFlow } from './SDJGFlow';
import { YHCDFlow } from './YHCDFlow';
import { ZFYTLFlow } from './ZFYTLFlow';
import { ZQEGYFlow } from './ZQEGYFlow';

// The entries are made as a side effect of loading this module, so it has to be imported before
// these skills are looked up.
defineFlows('skill', {
  [Skill.asyq]: ASYQFlow,
  [Skill.chgr]: CHGRFlow,
  [Skill.sdjg]: SDJGFlow,
  [Skill.zqegy]: ZQEGYFlow,
  [Skill.yhcd]: YHCDFlow,
  [Skill.htezw]: HTEZWFlow,
  [Skill.clsq]: CLSQFlow,
  [Skill.zfytl]: ZFYTLFlow,
});
