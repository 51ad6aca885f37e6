import './BuyCommonList';
import './BuyDetail';
import './BuyDetail2';
