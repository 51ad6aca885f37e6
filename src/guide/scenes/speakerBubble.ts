import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { StructureType } from '../../names/town';
import { CityLayer } from '../../town/city/CityConst';
import type { Scene } from './Scene';

/** The loudspeaker of the fan shop says something for so many seconds. */
export async function speakerBubble(scene: Scene, textKey: string, seconds: number): Promise<void> {
  const bubble = (await scene.load('city/guide/prefab_city_guide_laba_dialog')).instantiate();
  const shop = scene.town.cityBuildingStructure.getBuilding(StructureType.fanShop);
  setLabel(bubble.find('label_content'), getText(textKey));
  shop?.fanShopView?.ui.find('speaker/dialogParent')?.addChild(bubble);
  // Over the shop's own signs.
  bubble.setParent(scene.town.layer(CityLayer.mid_front), { keepWorld: true });
  await scene.delay(seconds);
  bubble.destroy();
}
