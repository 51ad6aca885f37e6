import { Skill } from '../../../names/match/skills';
import { defineFlows } from '../registry';
import { BWCSCounterFlow } from './BWCSCounterFlow';
import { BWCSFlow } from './BWCSFlow';
import { KSFJFlow } from './KSFJFlow';
import { SPQFJFlow } from './SPQFJFlow';
import { XJTTFJCounterFlow } from './XJTTFJCounterFlow';
import { XJTTFJFlow } from './XJTTFJFlow';

defineFlows('play', {
  KSFJ: KSFJFlow,
  XJTTFJCounter: XJTTFJCounterFlow,
  BWCSCounter: BWCSCounterFlow,
  SPQFJ: SPQFJFlow,
});
defineFlows('skill', { [Skill.xjttfj]: XJTTFJFlow, [Skill.bwcs]: BWCSFlow });
