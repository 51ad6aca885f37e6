/*
 * Describes requests to three game-server modules: cardShop, greatCardShop and equip. Costly steps
 * come with a preview of the same slots, as equip@previewBreak and equip@break both take id and
 * consumeIds. Only the preview passes isQuestion, so only it may have to rest after a broken
 * connection. GreatCardChoose and GreatCardGetShopChoose are separate records of one command and
 * one template.
 */
import { ServerType } from '../../names/ServerType';
import { toServer } from './ActionRecord';

/**
 * The equip slots need care: pmId comes before id in equip@takeEquip, the decompose commands take
 * ids, and changing a number takes peId. For a question, the values also tell requests apart in
 * Breakers: equip@getNpcEquipInfo with 12, 5, 1, 3 and 0 has the key
 * equip@getNpcEquipInfo&12&5&1&3&0, and another lv makes another key.
 */
const game = toServer(ServerType.GameServer);

/** Draws and equipment. */
export const drawsActions = {
  MissionCollectInfo: game('cardShop@getPowerInfo'),
  MissionCollectReward: game('cardShop@callStar'),
  CardGetCShopInfo: game('cardShop@getInfo'),
  CardCall: game('cardShop@call', 'type={}'),
  CardLineCall: game('cardShop@callMemberType', 'type={}'),
  CardGetProb: game('cardShop@getProb'),
  CardLineGetProb: game('cardShop@getMemberTypeProb', 'type={}'),
  DropRecordInfo: game('cardShop@getExploreRecord', 'type={}'),
  CallEquip: game('cardShop@callEquip', 'type={}&times={}'),
  GetEquipShopInfo: game('cardShop@getCallEquipInfo'),
  GetEquipDropDetail: game('cardShop@getEquipProb', 'type={}'),

  GreatCardGetInfo: game('greatCardShop@getInfo'),
  GreatCardCall: game('greatCardShop@call', 'type={}&times={}'),
  GreatCardGetProp: game('greatCardShop@getProp'),
  GreatCardChoose: game('greatCardShop@chooseGreatMember', 'type={}'),
  GreatCardGetShopInfo: game('greatCardShop@getShopInfo', 'type={}'),
  GreatCardGetShopBuy: game('greatCardShop@buy', 'id={}&num={}'),
  GreatCardGetShopChoose: game('greatCardShop@chooseGreatMember', 'type={}'),
  GreatCardViewGreatCard: game('greatCardShop@viewGreatMember', 'type={}'),
  GreatCardDoneTask: game('greatCardShop@doneTask', 'id={}'),

  EquipGetEquipInfo: game('equip@getEquipInfo', 'id={}'),
  EquipGetEquipList: game('equip@getEquipList', 'pmId={}&type={}'),
  EquipTakeEquip: game('equip@takeEquip', 'pmId={}&id={}'),
  EquipUpLv: game('equip@upLv', 'id={}'),
  EquipGetList: game('equip@getList', 'type={}&flag={}'),
  EquipPreviewBreak: game('equip@previewBreak', 'id={}&consumeIds={}'),
  EquipBreak: game('equip@break', 'id={}&consumeIds={}'),
  EquipPreviewStar: game('equip@previewStar', 'id={}'),
  EquipPreviewDecompose: game('equip@previewDecompose', 'ids={}'),
  EquipDecompose: game('equip@decompose', 'ids={}'),
  EquipGetEquipBreakCostList: game('equip@getEquipBreakCostList', 'id={}'),
  EquipUpStar: game('equip@upStar', 'id={}'),
  EquipTakeOffEquip: game('equip@takeOffEquip', 'pmId={}&id={}'),
  EquipGetNpcInfo: game('equip@getNpcEquipInfo', 'equipId={}&lv={}&breakLv={}&star={}&numFlag={}'),
  EquipOneKeyTakeEquip: game('equip@oneKeyTakeEquip', 'pmId={}'),
  EquipTakeOffAllEquip: game('equip@takeOffAllEquip', 'pmId={}'),
  EquipOneKeyUpLv: game('equip@oneKeyUpLv', 'pmId={}'),
  EquipPreviewChangeEquipNumber: game('equip@previewChangeEquipNumber', 'peId={}'),
  EquipChangeEquipNumber: game('equip@changeEquipNumber', 'peId={}&skillId={}'),
};
