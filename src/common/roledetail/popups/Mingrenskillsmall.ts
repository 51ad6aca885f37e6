import { getText } from '../../../core/text/LanguageMgr';
import type { Node } from '../../../engine/scene/Node';
import { registerComponent } from '../../../engine/scene/registry';
import type { GreatMemberRecord, GreatSkill } from '../../../model/records/squad/GreatMemberRecord';
import { GameModule } from '../../../names/GameModule';
import { Actions, Network } from '../../../net/Network';
import { skillIcon } from '../../../widgets/cards/playerPictures';
import { WindowDialog } from '../../screen/WindowDialog';

/** The screen of the great member whose skill is shown. */
export interface GreatMemberScreen {
  updateUIBase(done?: () => void): void;
  getMemberInfo(id: number): GreatMemberRecord | undefined;
}

const COLOR = { reached: '362626', beyond: '949494' };
const HALVES = { 1: { text: 'text18535', color: '2285c3' }, 2: { text: 'text18536', color: 'EC2929' } };

const halfOf = ({ param }: GreatSkill) => (Number(param) === 2 ? 2 : 1);

/** A skill of a great member that has one level. Without his screen it offers no switch. */
export class Mingrenskillsmall extends WindowDialog {
  declare args: [
    skill: GreatSkill,
    owner: { greatmemberid: number; star: number } | number,
    screen?: GreatMemberScreen,
    index?: number,
  ];
  protected skill!: GreatSkill;

  protected onOpen(): void {
    [this.skill] = this.args;
    this.setLabel('window/label_name', getText('text00290', this.skill.name));
    this.setSpriteNode('window/sprite_skill', ...skillIcon(this.skill.pic));
    this.showLevels();
  }

  protected showLevels(): void {
    this.fillLine(this.getNode('window/skilltxt1')!, 0);
  }

  protected fillLine(line: Node, index: number): void {
    const [, owner, screen] = this.args;
    const { type, paramType, lvInfo } = this.skill;
    const { lv, needStar, intro } = lvInfo[index]!;
    const star = typeof owner === 'number' ? owner : owner.star;
    const isReached = star >= needStar;
    const color = isReached ? COLOR.reached : COLOR.beyond;
    const half = HALVES[halfOf(this.skill)];
    this.setSpriteNode(line.find('tag'), `role/sprite_skillTag_${type === 1 ? 1 : 2}`, GameModule.Common, false);
    this.setLabel(line.find('tag/txt'), getText(type === 1 ? 'text01349' : 'text02172'));
    this.setRichText(line.find('rich_lv'), getText('text02174', color, lv));
    const suffix = isReached ? '' : getText('text02173', needStar);
    this.setRichText(line.find('rich_intro'), `<b><color=#${color}>${intro}</color></b>${suffix}`);
    this.setShown(line.find('btn_half'), !!screen && paramType === 1 && star >= lvInfo[0]!.needStar);
    this.setRichText(line.find('btn_half/txt'), `<b><color=#${half.color}>${getText(half.text)}</color></b>`);
    this.onClickNode(line.find('btn_half'), this.changeHalf);
  }

  private changeHalf(): void {
    const [, owner, screen, index = 0] = this.args;
    if (!screen || typeof owner === 'number') return;
    const redraw = this.whileOpen(() => {
      this.skill = screen.getMemberInfo(owner.greatmemberid)?.skillInfo[index] ?? this.skill;
      this.showLevels();
    });
    const other = halfOf(this.skill) === 1 ? 2 : 1;
    const refresh = () => screen.updateUIBase(redraw);
    Network.Instance.send(Actions.GreatMemberUpdateSkillParam, refresh, owner.greatmemberid, this.skill.skillId, other);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/mingrentang/prefab_mingrentangRoleSkillDetail_small': Mingrenskillsmall['args'];
  }
}
registerComponent('Mingrenskillsmall', Mingrenskillsmall);
