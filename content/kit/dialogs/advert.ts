import type { NodeData } from '../../../src/engine/prefab/PrefabData';
import type { AdType } from '../../../src/names/hosts/AdType';
import { button } from '../button';
import { below, type NodeOptions, node, use } from '../node';
import { sprite } from '../sprite';

/** The button of an advert: hidden until `checkAdShow` of its `AdvertCompt` has found one to watch. */
export function advertButton(name: string, adType: AdType, options: NodeOptions = {}): NodeData {
  const [width, height] = options.size ?? [240, 84];
  const advert = use('AdvertCompt', { adType, btn_ad: below('btn_ad'), label_intro: below('btn_ad/label_intro') });
  const sign = height * 0.6;
  return node(
    name,
    { ...options, size: [width, height], hidden: true, components: [advert] },
    button(
      'btn_ad',
      '免费领取',
      {
        size: [width, height],
        tone: 'purple',
        textName: 'label_intro',
        text: { at: [sign / 2, 4], size: [width - sign - 40, height - 24] },
      },
      sprite('icon', 'ui/icon/television', { at: [sign / 2 + 16 - width / 2, 5], size: [sign, sign] }),
    ),
  );
}
