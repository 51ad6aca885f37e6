import { WindowDialog } from '../../common/screen/WindowDialog';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel } from '../../core/view/widgets';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { chestArt } from './chestArt';
import type { Chance, Chest } from './records';

/** Rounded up to hundredths, but not for the error of a binary fraction. */
const percentOf = (prob: number) => Math.ceil(Number((10_000 * prob).toFixed(6))) / 100;

/** What a chest of the ladder may hold, and how likely that is. */
export class PipeiProb extends WindowDialog {
  declare args: [chest: Chest, chances: Chance[]];

  protected onOpen(): void {
    const [chest, chances] = this.args;
    const { box, level } = chestArt(chest);
    this.setLabel('window/label_title', getText('text02060', chest.reward[0].name));
    this.setSpriteNode('window/sprite_box', box, GameModule.Common);
    this.setSpriteNode('window/sprite_rank', level, GameModule.Common);
    for (const [index, row] of this.getNode('window/rows')!.children.entries()) {
      const chance = chances[index];
      row.active = !!chance;
      if (!chance) continue;
      setLabel(row.find('label_name'), getText('text02060', chance.reward.name));
      setLabel(row.find('label_prop'), `${percentOf(chance.prob)}%`);
    }
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'pipei:prefab_pipei_prob': PipeiProb['args'];
  }
}
registerComponent('PipeiProb', PipeiProb);
