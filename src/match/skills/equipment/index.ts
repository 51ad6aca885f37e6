import { EquipSkill } from '../../../names/match/skills';
import { defineSkills } from '../registry';
import { EquipmentSkill } from './EquipmentSkill';
import { SkillBLPQ } from './SkillBLPQ';
import { SkillCQDS } from './SkillCQDS';
import { SkillDHSH } from './SkillDHSH';
import { SkillJYDZ } from './SkillJYDZ';
import { SkillMJBT } from './SkillMJBT';
import { SkillSWMJ } from './SkillSWMJ';
import { SkillTRBD } from './SkillTRBD';

defineSkills('equip', {
  [EquipSkill.trbd]: SkillTRBD,
  [EquipSkill.swmj]: SkillSWMJ,
  [EquipSkill.dhsh]: SkillDHSH,
  [EquipSkill.cqds]: SkillCQDS,
  [EquipSkill.jydz]: SkillJYDZ,
  [EquipSkill.blpq]: SkillBLPQ,
  [EquipSkill.zjgs]: EquipmentSkill,
  [EquipSkill.mjbt]: SkillMJBT,
});
