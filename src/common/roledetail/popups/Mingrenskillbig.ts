import { registerComponent } from '../../../engine/scene/registry';
import { GameModule } from '../../../names/GameModule';
import { Mingrenskillsmall } from './Mingrenskillsmall';

/** What a line needs beside its effect's text. */
const LINE_MARGIN = 100;

/** A skill of a great member with a line for each of its levels. */
export class Mingrenskillbig extends Mingrenskillsmall {
  protected override showLevels(): void {
    const content = this.getNode('window/levels/view/content')!;
    this.loadPrefab('role/mingrentang/prefab_skillText', GameModule.Common, prefab => {
      for (const index of this.skill.lvInfo.keys()) {
        const name = `skilltxt${index + 1}`;
        const line = content.find(name) ?? content.addChild(prefab.instantiate());
        line.name = name;
        this.fillLine(line, index);
        line.height = line.find('rich_intro')!.height + LINE_MARGIN;
      }
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/mingrentang/prefab_mingrentangRoleSkillDetail_big': Mingrenskillbig['args'];
  }
}
registerComponent('Mingrenskillbig', Mingrenskillbig);
