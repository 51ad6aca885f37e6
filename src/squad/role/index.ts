import './Rebuild';
import './RoleUpStarAuto';
import './RoleUpStarList';
import './RoleUpStarResult';
import './RoleView';
