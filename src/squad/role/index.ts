import './Rebuild';
import './RoleUpStarResult';
