import { getText } from '../../../core/text/LanguageMgr';
import { tween } from '../../../engine/motion/tween/Tween';
import { tweens } from '../../../engine/motion/tween/tweens';
import { tweenTags } from '../../../model/const/guide/tweenTags';
import type { PanelInfo } from '../../../model/records/match/Frame';
import { PanelType, SkillType } from '../../../names/match/BattleConst';
import { skillIcon } from '../../../widgets/cards/playerPictures';
import type { PlayerActor } from '../../actors/PlayerActor';
import { percent, share } from '../figures';
import { dressedPortrait } from '../media';
import type { PanelNodes } from '../PanelNodes';
import { SkillState } from './choiceRules';
import { shotLines } from './shotLines';

const HP_WIDTH = 185;
const TAG = tweenTags.tween_tag_battle_qte;

/** What stands above the options: the shooter's figures, the keeper's health, and the opponent's skill. */
export class ShotFigures {
  private readonly attack: PanelNodes;
  private readonly keep: PanelNodes;

  constructor(private readonly nodes: PanelNodes) {
    this.attack = nodes.part('attackInfo');
    this.keep = nodes.part('keepInfo');
  }

  show(info: PanelInfo, shooter: PlayerActor, keeper: PlayerActor): void {
    const userAttacks = this.nodes.battle.isUserAttSide();
    this.hide();
    this.nodes.show('attackInfo', 'keepInfo');
    this.attack.setPicture('sprite_team', `qte/sprite_qte_team_${userAttacks ? 'user' : 'enemy'}`);
    this.attack.setPicture('sprite_attacker_head', dressedPortrait(shooter));
    this.showShot(info, info.shootValue, percent(info.shootProb));
    this.showKeeper(keeper, userAttacks);
    this.showEffects(info);
    if (userAttacks) this.showOpposingSkill('rightSkillInfo', keeper, info.defPanel.skillState);
    else this.showOpposingSkill('leftSkillInfo', shooter, info.attPanel.skillState);
  }

  hide(): void {
    this.nodes.hide('attackInfo', 'keepInfo', 'leftSkillInfo', 'rightSkillInfo');
  }

  private showShot({ panelType }: PanelInfo, strength: number, chance: number): void {
    this.attack.setText('dam/label_info', getText(panelType === PanelType.GK ? 'text00446' : 'text00445', strength));
    this.attack.setText('rate/label_info', getText('text00447', chance));
  }

  private showKeeper(keeper: PlayerActor, userAttacks: boolean): void {
    const { keep } = this;
    const { hp, maxHp } = keeper.data;
    keep.setText('label_keep_name', getText(userAttacks ? 'text00453' : 'text00454'));
    keep.setPicture('sprite_hp_slide', `qte/sprite_qte_hp_${userAttacks ? 'enemy' : 'user'}`);
    keep.setText('label_hp', hp);
    keep.get('sprite_hp_slide').width = HP_WIDTH * share(hp, maxHp);
    keep.get('sprite_hp_white').width = HP_WIDTH * share(hp - maxHp, maxHp);
    keep.setPicture('sprite_keep_head', dressedPortrait(keeper));
  }

  /** The lines sink into the figures, and fade as they reach them. The figures then show what remains of the shot. */
  private showEffects(info: PanelInfo): void {
    const { effects, markers, strength, chance } = shotLines(info);
    const sink = (name: string, text: string, from: number, to: number) => {
      const line = this.attack.get(name);
      this.attack.setText(name, text);
      line.setPosition(0, from);
      line.opacity = 255;
      line.active = true;
      const arrive = () => {
        line.active = false;
        this.showShot(info, strength, chance);
      };
      this.nodes.animate(tween(line).delay(0.5).to(0.6, { y: to, opacity: 0 }).call(arrive).tag(TAG));
    };
    tweens.stopByTag(TAG);
    this.attack.hide('label_effect2');
    sink('label_effect1', effects, 70, -6);
    if (markers) sink('label_effect2', markers, 110, 27);
  }

  private showOpposingSkill(name: string, opponent: PlayerActor, state: SkillState): void {
    const skill = opponent.skillMap.get(SkillType.active);
    if (!skill || state === SkillState.none) return;
    const tag = this.nodes.part(name);
    tag.root.active = true;
    tag.setPicture('sprite_skill_bg', `qte/sprite_skillbg_${state === SkillState.ready ? 'unuse' : 'use'}`);
    tag.setText('label_skill_name', skill.name);
    tag.setPicture('sprite_skill_icon', skillIcon(skill.pic));
  }
}
