import type { BaseView } from '../../core/view/BaseView';
import { setLabel, setRichText, setShown } from '../../core/view/widgets';
import type { Node } from '../../engine/scene/Node';
import { User } from '../../model/User';
import { effectText } from './effectText';
import type { CollectibleSet } from './records';

/** The page of the set: its four pieces, one of them in detail. */
export class CPJBCQ {
  constructor(
    view: BaseView,
    private readonly page: Node,
    private readonly set: CollectibleSet,
  ) {
    const isWhole = set.subCollection.every(({ have }) => have);
    for (const [k, piece] of set.subCollection.entries()) {
      const button = page.find(`pieces/piece${k + 1}`);
      setLabel(button?.find('label_name'), piece.name);
      setShown(button?.find('mask'), !piece.have);
      view.onClickNode(button, () => this.choose(k));
    }
    setRichText(page.find('effects/rich_suit'), effectText(set.suitIntro, isWhole));
    setShown(page.find('effects/lock'), !isWhole);
    this.choose(0);
    User.Instance.removeTipsMap('collection');
  }

  private choose(index: number): void {
    const { page } = this;
    const { intro, have, effectIntro2, effectIntro } = this.set.subCollection[index];
    setLabel(page.find('label_intro'), intro);
    setRichText(page.find('effects/rich_base'), effectText(effectIntro2, !!have));
    setRichText(page.find('effects/rich_passive'), effectText(effectIntro, !!have));
    page.find('pieces/selected')!.x = page.find(`pieces/piece${index + 1}`)!.x;
  }
}
