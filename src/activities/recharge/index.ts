import './AccumulateCharge';
import './DailtGift';
import './DailyCharge';
import './FirstCharge';
import './FirstChargeGift';
import './LeiChong';
import './WeekCharge';
import './YiYuanTeHui';
