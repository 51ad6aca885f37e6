import { attrOrder } from '../../common/roledetail/cardRules';
import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel } from '../../core/view/widgets';
import { AttrConst } from '../../model/const/display/AttrConst';
import { positionName } from '../../model/const/display/positionName';
import type { CardView } from '../../model/records/squad/CardRecord';
import { GameModule } from '../../names/GameModule';
import { skillIcon } from '../../widgets/cards/playerPictures';
import { footName, showPortrait, showQualityTag, showRate } from './playerFace';
import type { MarketEntry } from './records';

const SKILL_BAND = 5;

function showHeader(view: BaseView, player: CardView, { basePrice, diffRate }: MarketEntry): void {
  view.setSpriteNode('topContent/roleNode', `textures/sprite_role_quality_${player.quality}`, GameModule.Market, false);
  showPortrait(view, view.getNode('topContent/roleNode/head/sprite_head'), player.pic);
  showQualityTag(view, view.getNode('topContent/intro2/tag'), player);
  view.setLabel('topContent/roleNode/label_name', player.name);
  view.setLabel('topContent/intro/label_type', getText('text00816', positionName(player.memberType)));
  view.setLabel('topContent/intro/label_foot', getText('text00817', footName(player.foot)));
  view.setLabel('topContent/intro/label_price', getText('text00818', NumberUtil.formatNumber1(basePrice)));
  showRate(view.getNode('topContent/intro/label_price/richText_num')!, diffRate);
}

function showAttrs(view: BaseView, { memberId, memberType, pioneerType, attrs, mainAttrs }: CardView): void {
  const lines = view.getNode('attrGroup/ScrollView/view/content')!.children;
  for (const [i, key] of attrOrder(memberType, pioneerType).entries()) {
    const { tag, mainTag } = AttrConst.getAttrConst(key);
    const line = lines[i]!;
    setLabel(line.find('attr/label_intro'), tag);
    setLabel(line.find('attr/label_Num'), attrs[key]);
    setLabel(line.find('mainAttr/label_intro'), mainTag);
    setLabel(line.find('mainAttr/label_Num'), mainAttrs[key]);
    for (const part of ['attr', 'mainAttr'])
      view.setSpriteNode(line.find(part), `texture/attr/sprite_icon_Affect_${key}`, GameModule.Common, false);
  }
  view.onClickNode('attrGroup/btn_detail', () =>
    gcore.uiMgr.openCommUI('role/prefab_comRoleDetailPop', null, memberId, memberType, pioneerType, true),
  );
}

function showSkills(view: BaseView, { skillInfo }: CardView): void {
  for (const [i, slot] of view.getNode('skillGroup')!.children.entries()) {
    const skill = skillInfo?.[i];
    slot.active = !!skill;
    if (!skill) continue;
    setLabel(slot.find('txt_name'), skill.skillName);
    view.setSpriteNode(slot.find('sprite_skill'), ...skillIcon(skill.pic));
    view.onClickNode(slot, () =>
      gcore.uiMgr.openCommUI('role/prefab_comRoleSkillDetail', null, skill, SKILL_BAND, false, false),
    );
  }
}

/** All that the signing dialog tells about a player and his price. */
export function showSigningSheet(view: BaseView, player: CardView, entry: MarketEntry): void {
  showHeader(view, player, entry);
  showAttrs(view, player);
  showSkills(view, player);
}
