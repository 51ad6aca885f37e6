import './DianQiu';
import './DianQiuUpLv';
import './DianqiuPrivilegePopView';
import './DianqiuTequanView';
import './match/ActivityBattle';
