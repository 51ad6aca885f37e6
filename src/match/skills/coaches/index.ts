import { CoachSkill } from '../../../names/match/skills';
import { defineCoachSkills } from '../registry';
import { CoachCall } from './CoachCall';
import { CoachSkillWQDZ } from './CoachSkillWQDZ';
import { CoachSkillZCJS } from './CoachSkillZCJS';

defineCoachSkills({
  [CoachSkill.wqdz]: CoachSkillWQDZ,
  [CoachSkill.zcjs]: CoachSkillZCJS,
  [CoachSkill.qgzh]: CoachCall,
  [CoachSkill.cszj]: CoachCall,
  [CoachSkill.wdjg]: CoachCall,
  [CoachSkill.yscd]: CoachCall,
  [CoachSkill.jlsu]: CoachCall,
});
