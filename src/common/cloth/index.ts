import './ClothDetail';
import './ClothTotalRoleView';
import './ClothTotalView';
import './ClothView';
import './legend/ClothChuanQiBreak';
import './legend/ClothChuanQiDetail';
import './legend/ClothChuanQiSkipTask';
import './legend/ClothChuanQiTanChuang';
