import './SkillVideo';
import './SkillVideoActiveView';
import './SkillVideoCostSelectList';
import './SkillVideoUpResultAnim';
