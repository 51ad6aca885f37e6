import { getText } from '../../../core/text/LanguageMgr';
import type { PanelInfo, SidePanel } from '../../../model/records/match/Frame';
import { PanelType, SkillType } from '../../../names/match/BattleConst';
import { LinkSkill } from '../../../names/match/skills';
import { skillIcon } from '../../../widgets/cards/playerPictures';
import type { PlayerActor } from '../../actors/PlayerActor';
import { percent, type Side } from '../figures';
import type { PanelNodes } from '../PanelNodes';
import { SkillState } from './choiceRules';

/** What a button shows of a skill. */
export interface OfferedSkill {
  name: string;
  pic: string;
}

/** The word on a side button, and the text of its bonus. */
type Option = [word: string, text: string];

const OPTIONS = {
  ground: { left: ['tuishe', 'text00448'], right: ['choushe', 'text00450'] },
  high: { left: ['lingkong', 'text00448'], right: ['touqiu', 'text00451'] },
  save: { left: ['ganrao', 'text00449'], right: ['pujiu', 'text00452'] },
  freeKick: { left: ['huxian', 'text18510'], right: ['zhixian', 'text00450'] },
  wall: { left: ['zhihui', 'text18511'], right: ['zhuanzhu', 'text00452'] },
} satisfies Record<string, Record<Side, Option>>;

const HOME_Y = -1.9;
const STACKED = { mid: -38.7, link: 93.638, scale: 0.77 };
const CLOCK_Y = { alone: 65, stacked: 125 };

/** The mark over a skill that is not ready. */
function markOf(state: SkillState | undefined, wrongBall = 'used_red'): string | undefined {
  if (state === SkillState.ready) return undefined;
  if (state === SkillState.forbidden) return 'forbid_red';
  return state === SkillState.wrongBall ? wrongBall : 'used_red';
}

/** The looks of the choice panel's four buttons. */
export class ChoiceButtons {
  private readonly mid: PanelNodes;
  private readonly mrt: PanelNodes;

  constructor(private readonly nodes: PanelNodes) {
    this.mid = nodes.part('mid');
    this.mrt = nodes.part('mingrentang');
  }

  /** `player` is the user's shooter or keeper. */
  showShot(info: PanelInfo, player: PlayerActor): void {
    const attacks = this.nodes.battle.isUserAttSide();
    const kind = !attacks ? 'save' : info.panelType === PanelType.GK ? 'high' : 'ground';
    const side = attacks ? info.attPanel : info.defPanel;
    const skill = player.skillMap.get(SkillType.active);
    const wrongBall = { ground: 'forbid_gk', high: 'forbid_dm', save: undefined }[kind];
    const isOffered = kind !== 'ground' || side.skillState !== SkillState.none;
    this.reset();
    this.showOptions(OPTIONS[kind], percent(side.l_value), side.r_value);
    this.showSkill(this.mid, isOffered ? skill : undefined, markOf(side.skillState, wrongBall));
    if (side.linkSkillId) this.showLink(side.linkSkillId, side, player);
  }

  showPenalty(): void {
    const role = this.nodes.battle.isUserAttSide() ? 'att' : 'def';
    this.reset();
    this.showOption('left', `${role}left`);
    this.showOption('right', `${role}right`);
    this.showSkill(this.mid, undefined);
  }

  showFreeKick(side: SidePanel | undefined, skill: OfferedSkill | undefined): void {
    const attacks = this.nodes.battle.isUserAttSide();
    const bonus = percent(side?.l_value ?? 0);
    this.reset();
    this.showOptions(attacks ? OPTIONS.freeKick : OPTIONS.wall, attacks ? bonus : Math.abs(bonus), side?.r_value ?? 0);
    this.showSkill(this.mid, skill);
  }

  /** Whether a partner's skill has its button. */
  get hasLink(): boolean {
    return this.mrt.root.active;
  }

  private reset(): void {
    this.mrt.root.active = false;
    this.place(this.mid, HOME_Y, 1);
    this.placeClock(CLOCK_Y.alone);
  }

  private showOptions({ left, right }: Record<Side, Option>, leftBonus: number, rightBonus: number): void {
    this.showOption('left', left[0], getText(left[1], leftBonus));
    this.showOption('right', right[0], getText(right[1], Math.floor(rightBonus)));
  }

  private showOption(side: Side, word: string, bonus?: string): void {
    const button = this.nodes.part(side);
    button.setPicture('sprite_name_skill', `qte/skillname/sprite_qte_name_${word}`);
    button.get('sprite_name_skill').y = bonus ? 24 : 6;
    button.setShown('sprite_line', !!bonus);
    button.setText('label_skill_add', bonus ?? '');
  }

  /** A skill without a mark glows. */
  private showSkill(button: PanelNodes, skill: OfferedSkill | undefined, mark?: string): void {
    for (const name of ['label_skill_name', 'sprite_name_bg', 'sprite_skill_icon']) button.setShown(name, !!skill);
    button.setShown('sprite_wujineng', !skill);
    button.setShown('effect', !!skill && !mark);
    button.setShown('sprite_skill_used_red', !!skill && !!mark);
    if (!skill) return;
    button.setText('label_skill_name', skill.name);
    button.setPicture('sprite_skill_icon', skillIcon(skill.pic));
    if (mark) button.setPicture('sprite_skill_used_red', `qte/sprite_qte_skill_${mark}`);
  }

  private showLink(skillId: number, side: SidePanel, player: PlayerActor): void {
    const skill = player.data.getLinkSkilldata(skillId);
    if (!skill) return;
    this.showSkill(this.mrt, skill, markOf(side.linkSkillState));
    this.mid.hide('effect');
    this.placeClock(CLOCK_Y.stacked);
    if (skill.action === LinkSkill.sdzs) {
      this.mid.root.active = false;
      this.place(this.mrt, HOME_Y, 1);
      this.mrt.show('effect');
    } else {
      this.place(this.mid, STACKED.mid, STACKED.scale);
      this.place(this.mrt, STACKED.link, STACKED.scale);
    }
  }

  private place({ root }: PanelNodes, y: number, scale: number): void {
    root.active = true;
    root.setPosition(0, y);
    root.setScale(scale);
  }

  private placeClock(y: number): void {
    this.nodes.move('countdown/sprite_time', -33.6, y);
    this.nodes.move('countdown/label_time', 24.9, y);
  }
}
