import './daily';
import './transport';
import './bricks';
import './monthCards';
import './recharge';
import './specialPacks';
import './weekCard';
