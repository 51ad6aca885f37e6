import { VedioSkill } from '../../../names/match/skills';
import { ANY_OTHER, defineSkills } from '../registry';
import { VSkillCommon } from './VSkillCommon';
import { VSkillFXZD } from './VSkillFXZD';
import { VSkillJGTF } from './VSkillJGTF';
import { VSkillJYFSS } from './VSkillJYFSS';
import { VSkillLBGW } from './VSkillLBGW';
import { VSkillPHSY } from './VSkillPHSY';
import { VSkillQCJL } from './VSkillQCJL';
import { VSkillSPQFJ } from './VSkillSPQFJ';
import { VSkillYYXY } from './VSkillYYXY';

defineSkills('vedio', {
  [VedioSkill.jyfss]: VSkillJYFSS,
  [VedioSkill.phsy]: VSkillPHSY,
  [VedioSkill.qcjl]: VSkillQCJL,
  [VedioSkill.jgtf]: VSkillJGTF,
  [VedioSkill.yyxy]: VSkillYYXY,
  [VedioSkill.spqfj]: VSkillSPQFJ,
  [VedioSkill.lbgw]: VSkillLBGW,
  [VedioSkill.zcgw]: VSkillLBGW,
  [VedioSkill.fxzd]: VSkillFXZD,
  [ANY_OTHER]: VSkillCommon,
});
