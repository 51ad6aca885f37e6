import './WomenLeiChong';
import './YuanDanCharge';
import './logins';
