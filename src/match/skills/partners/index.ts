import { LinkSkill } from '../../../names/match/skills';
import { ANY_OTHER, defineSkills } from '../registry';
import { SkillNormal } from './SkillNormal';
import { SkillQW } from './SkillQW';

defineSkills('link', { [LinkSkill.qw]: SkillQW, [ANY_OTHER]: SkillNormal });
