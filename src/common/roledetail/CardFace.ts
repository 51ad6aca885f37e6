import { gcore } from '../../core/gcore';
import { getText } from '../../core/text/LanguageMgr';
import { setLabel, setShown } from '../../core/view/widgets';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import { Skeleton } from '../../engine/motion/skeleton/Skeleton';
import type { Node } from '../../engine/scene/Node';
import { AttrConst } from '../../model/const/display/AttrConst';
import type { CardView } from '../../model/records/squad/CardRecord';
import { GameModule } from '../../names/GameModule';
import { CardFactory } from '../../widgets/cards/CardFactory';
import { fullPortrait, qualityTag, skillIcon } from '../../widgets/cards/playerPictures';
import { guideWidgets } from '../guide/guideWidgets';
import type { CardHost } from './CardHost';
import { attrOrder, getSkillQuality, isSpecial, orderedSkills } from './cardRules';

const SKILL_PLACES = { tight: [-260, -157, -55, 47, 149, 251], wide: [-230, -115, 0, 115, 230, 345] };
const SKILL_Y = -13;
const BUBBLE_RISE = 20;

/** What the dialog shows of every card: header, attributes and skills. */
export class CardFace {
  private readonly bubble = guideWidgets.introDetail;
  private readonly top: Node;
  private readonly lines: readonly Node[];
  private readonly skills: readonly Node[];

  constructor(private readonly host: CardHost) {
    this.top = host.getNode('window/top/header')!;
    this.lines = host.getNode('window/mid/attrGroup')!.children;
    this.skills = host.getNode('window/mid/skillGroup')!.children;
    host.onClickNode('window/mid/btn_attr', () => this.openBreakdown());
    host.setShown('window/mid', false);
    this.top.active = false;
    for (const [index, line] of this.lines.entries()) {
      this.explain(line.find('value')!, index, 'intro');
      this.explain(line.find('main')!, index, 'mainIntro');
    }
  }

  show(card: CardView): void {
    this.top.active = true;
    this.host.setShown('window/mid', true);
    this.showHeader(card);
    this.showAttributes(card);
    this.showSkills(card);
  }

  showPortrait({ avatar, pic }: Pick<CardView, 'avatar' | 'pic'>): void {
    this.host.setSpriteNode(this.top.find('sprite_role'), ...fullPortrait(avatar || pic), false);
  }

  /** Lights up the skills that have risen or opened since `before`. */
  celebrateSkills(before: CardView): void {
    const old = orderedSkills(before);
    for (const [k, { skillLv, unlockSkill }] of orderedSkills(this.host.roleInfo).entries()) {
      if (skillLv > (old[k]?.skillLv ?? 0)) flash(this.skills[k]?.find('upEffect'));
      if (unlockSkill > (old[k]?.unlockSkill ?? 0)) flash(this.skills[k]?.find('unlockEffect'));
    }
  }

  private showHeader(card: CardView): void {
    const { host, top } = this;
    setLabel(top.find('power/label_power'), card.battlePoint);
    setShown(top.find('sprite_on'), card.group === 1);
    top.find('foot_left')!.get(Sprite)!.gray = card.foot === 'R';
    top.find('foot_right')!.get(Sprite)!.gray = card.foot === 'L';
    CardFactory.Instance.setStar(top.find('starGroup'), null, card.star);
    setLabel(top.find('label_name'), card.name);
    setLabel(top.find('level/label_lv'), getText('text00348', card.memberLv));
    setLabel(top.find('level/label_break'), card.breakNum > 0 ? getText('text00368', card.breakNum) : '');
    this.showPortrait(card);
    host.setSpriteNode(top.find('sprite_quality'), `role/bg/sprite_quality_${card.quality}`, GameModule.Common, false);
    host.setSpriteNode(
      top.find('sprite_type'),
      `textures/sprite_position_type${card.memberType}`,
      GameModule.Role,
      false,
    );
    host.setSpriteNode(top.find('sprite_tag'), ...qualityTag(card.quality, card.sp), false);
  }

  private showAttributes({ memberType, pioneerType, attrs, mainAttrs }: CardView): void {
    for (const [k, key] of attrOrder(memberType, pioneerType).entries()) {
      const { tag, mainTag } = AttrConst.getAttrConst(key);
      const parts = [
        [this.lines[k]!.find('value')!, tag, attrs[key], key],
        [this.lines[k]!.find('main')!, mainTag, mainAttrs[key], `Affect_${key}`],
      ] as const;
      for (const [part, name, value, icon] of parts) {
        setLabel(part.find('txt_name'), name);
        setLabel(part.find('txt_num'), value);
        this.host.setSpriteNode(part.find('icon'), `textures/sprite_icon_${icon}`, GameModule.Role, false);
      }
    }
  }

  private showSkills(card: CardView): void {
    const { host } = this;
    const skills = orderedSkills(card);
    const places = skills.length >= this.skills.length ? SKILL_PLACES.tight : SKILL_PLACES.wide;
    for (const [k, slot] of this.skills.entries()) {
      const skill = skills[k];
      slot.active = !!skill;
      if (!skill) continue;
      const band = getSkillQuality(skill.skillLv, skill.skillMaxLv);
      slot.setPosition(places[k]!, SKILL_Y);
      setShown(slot.find('special'), isSpecial(skill));
      setShown(slot.find('lock'), !skill.unlockSkill);
      setLabel(slot.find('txt_name'), skill.skillName);
      setLabel(
        slot.find('txt_lv'),
        skill.unlockSkill ? getText('text00544', skill.skillLv) : getText('text00567', skill.unlockLv),
      );
      host.setSpriteNode(slot.find('sprite_bg'), `textures/sprite_skillBg_${band}`, GameModule.Role, false);
      host.setSpriteNode(slot.find('sprite_skill'), ...skillIcon(skill.pic), false);
      host.onClickNode(slot, () => gcore.uiMgr.openCommUI('role/prefab_comRoleSkillDetail', null, skill, band));
    }
  }

  /** The bubble shows while the finger rests on the area. */
  private explain(area: Node, index: number, text: 'intro' | 'mainIntro'): void {
    area.on('touchStart', () => {
      const { x, y } = area.worldPosition;
      const key = attrOrder(this.host.memberType, this.host.pioneerType)[index]!;
      this.bubble.show(AttrConst.getAttrConst(key)[text], { x, y: y + BUBBLE_RISE });
    });
    for (const end of ['touchEnd', 'touchCancel'] as const) area.on(end, () => this.bubble.hide());
  }

  private openBreakdown(): void {
    const { playerMemberId, memberId, memberType, pioneerType } = this.host.roleInfo;
    const [, , , , , , , enterData] = this.host.args;
    void gcore.uiMgr.openCommUI(
      'role/prefab_comRoleDetailPop',
      null,
      playerMemberId || memberId,
      memberType,
      pioneerType,
      !playerMemberId,
      enterData,
    );
  }
}

function flash(node: Node | undefined): void {
  const effect = node?.get(Skeleton);
  if (!node || !effect) return;
  node.active = true;
  effect.onComplete = () => setShown(node, false);
  effect.play('idle');
}
