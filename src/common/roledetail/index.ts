import './CommonRoleDetail';
import './popups/ComRoleDetailSkill';
import './popups/Mingrenskillbig';
import './popups/PlayerDetail';
import './popups/RoleDetailPop';
import './popups/SkillDetail1';
import './video/Role_SkillVideoOpen';
import './video/SkillVideoSelectView';
