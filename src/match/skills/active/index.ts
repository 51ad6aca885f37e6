import { NumberSkill, Skill } from '../../../names/match/skills';
import { defineSkills } from '../registry';
import { LZQS2 } from './LZQS2';
import { SkillBSMC } from './SkillBSMC';
import { SkillBuchongtili } from './SkillBuchongtili';
import { SkillCTZJ } from './SkillCTZJ';
import { SkillDLJGT } from './SkillDLJGT';
import { SkillFSBQ } from './SkillFSBQ';
import { SkillHuixue } from './SkillHuixue';
import { SkillJJXT } from './SkillJJXT';
import { SkillLSSHS } from './SkillLSSHS';
import { SkillQjj } from './SkillQjj';
import { SkillRXCQ } from './SkillRXCQ';
import { SkillRXCS } from './SkillRXCS';
import { SkillXFDTT } from './SkillXFDTT';
import { SkillXJFJ } from './SkillXJFJ';
import { SkillZSGR } from './SkillZSGR';

defineSkills('member', {
  [Skill.hx]: SkillHuixue,
  [Skill.bctl]: SkillBuchongtili,
  [Skill.jjxt]: SkillJJXT,
  [Skill.fsbq]: SkillFSBQ,
  [Skill.rxcs]: SkillRXCS,
  [Skill.ldjds]: SkillRXCS,
  [Skill.rxcq]: SkillRXCQ,
  [Skill.xjfj]: SkillXJFJ,
  [Skill.qjj]: SkillQjj,
  [Skill.ctzj]: SkillCTZJ,
  [Skill.xfdtt]: SkillXFDTT,
  [Skill.zsgr]: SkillZSGR,
  [Skill.dljgt]: SkillDLJGT,
  [Skill.lsshs]: SkillLSSHS,
  [Skill.bsmc]: SkillBSMC,
  [NumberSkill.lzqs_2]: LZQS2,
});
