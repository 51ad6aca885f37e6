import { SkinSkill } from '../../../names/match/skills';
import { defineSkills } from '../registry';
import { SkinFJMS } from './SkinFJMS';
import { SkinMX } from './SkinMX';

defineSkills('skin', { [SkinSkill.mx]: SkinMX, [SkinSkill.fjms]: SkinFJMS });
