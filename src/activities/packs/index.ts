import './Liangou';
import './Liangou2';
import './ValentineCharge';
import './WomenCharge';
