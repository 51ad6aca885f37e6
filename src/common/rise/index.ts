import './MatchLvUpDialog';
import './RoleBreakDialog';
import './TeamBattleUpDialog';
import './TeamBreakPopWindow';
import './TeamLevelUpDialog';
import './VipLevelUpDialog';
