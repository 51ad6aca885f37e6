import './SkillVideoItemCompt';
