import { getText } from '../../core/text/LanguageMgr';
import { NumberUtil } from '../../core/util/NumberUtil';
import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { LeagueConst } from '../../model/const/display/LeagueConst';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { positionPath } from '../../widgets/cards/positions';
import { showPortrait, showQualityTag, showRate } from './playerFace';
import type { MarketEntry } from './records';

const TINTED = ['view/sprite_role', 'sprite_item', 'sprite_type', 'sprite_color', 'price/sprite_price'];

/** Fills one of the market's three cards. */
export function setSinRole(view: BaseView, card: Node, entry: MarketEntry, isLocked: boolean): void {
  const { itemReward: item, name, basePrice, diffRate, isLowestPrice } = entry;
  const picture = (part: string, path: string, module: string = GameModule.Market) =>
    view.setSpriteNode(card.find(part), path, module, false);
  const tint = isLocked ? '#808080' : '#ffffff';
  for (const part of ['view', 'sprite_type']) setShown(card.find(part), !item);
  setShown(card.find('sprite_item'), !!item);
  if (item) CardFactory.Instance.setIcon(card.find('sprite_item')!.get(Sprite), item);
  else {
    showPortrait(view, card.find('view/sprite_role'), entry.pic);
    picture('sprite_type', positionPath(entry.memberType), GameModule.Common);
  }
  picture('sprite_color', `textures/sprite_color_${(item ?? entry).quality}`);
  picture('sprite_hasGet', item ? 'textures/sprite_hasBuy' : 'textures/sprite_hasGet');
  showQualityTag(view, card.find('tag'), entry);
  setLabel(card.find('label_name'), item ? getText('text00828', item.name, item.num) : name, tint);
  setLabel(card.find('price/label_price'), getText('text00303', NumberUtil.formatNumber1(basePrice)), tint);
  showRate(card.find('price/richText_num')!, isLowestPrice || isLocked ? 0 : diffRate);
  setShown(card.find('price/lowest'), isLowestPrice);
  setShown(card.find('label_tip'), isLocked);
  setLabel(card.find('label_tip'), getText('text00829', LeagueConst.getLeague(entry.buyMatchLv).name));
  for (const part of TINTED) card.find(part)!.get(Sprite)!.color = tint;
  setShown(card.find('sprite_hasGet'), entry.succ === 1);
  setShown(card.find('hasOn'), entry.group === 1);
}
