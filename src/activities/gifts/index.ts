import './Valentine';
import './ValentineSend';
import './ValentineSkill';
import './YuanDanGift';
import './YuanDanGiftChoose';
import './YuanDanGiftPreview';
import './giftRecords';
