import { playResultHead, playStep, SHARE_DELAY, showStepStars } from '../../../common/growth/resultMotion';
import { WindowDialog } from '../../../common/screen/WindowDialog';
import { offerShare, SDKShareType } from '../../../common/share/SDKShareCompt';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { GreatMemberRecord, GreatMemberStep } from '../../../model/records/squad/GreatMemberRecord';
import { ColorAuto } from '../../../names/ColorAuto';
import { Factory } from '../../../widgets/cards/Factory';
import { numbersIn } from './legendTexts';

type Skill = GreatMemberStep['skillInfo'][number];

const ARROW = "  <img src='sprite_right_arrow' />  ";

/** The green of light windows, made bright for a dark screen. */
const onDark = (text: string) => text.replaceAll('color=#3A922A', 'color=#40FB15');
const green = (text: string) => `<color=#${ColorAuto.Green}>${text}</color>`;

/** A great member has been combined, or has gained a star. */
export class MingRenTangUpStar extends WindowDialog {
  declare args: [
    before: string,
    step: GreatMemberStep,
    isStarUp: boolean,
    member: GreatMemberRecord,
    onClosed?: () => void,
  ];
  protected override readonly settings = { closers: [] };

  protected onOpen(): void {
    const [before, { afterStar, effectIntro, skillInfo }, isStarUp, member] = this.args;
    const [first] = member.skillInfo;
    Factory.Instance.createMingRenNode({ ...member, star: afterStar }, this.getNode('top/card')!);
    this.setRichText('effect/txt', onDark(before) + (isStarUp ? ARROW + green(`${numbersIn(effectIntro)}%`) : ''));
    if (isStarUp) {
      this.showSkill(skillInfo.filter(({ needStar }) => needStar === afterStar).at(-1));
      this.showStars(afterStar);
    } else this.showSkill(first && { ...first, lv: 1, skillIntro: first.lvInfo[0]?.intro ?? '' });
    playResultHead(this, this.getNode(isStarUp ? 'title/star' : 'title/merge'));
    this.delayTask(() => {
      offerShare(this.node, SDKShareType.MingRenTangUpStar);
      this.closeOn('mask');
    }, SHARE_DELAY);
  }

  protected override onLeave(): void {
    this.args[4]?.();
  }

  private showSkill(skill: Skill | undefined): void {
    this.setShown('skill', !!skill);
    if (!skill) return;
    const { name, lv, skillIntro } = skill;
    const isNew = lv === 1;
    const rise = getText('text02170', name, lv - 1) + ARROW + green(getText('text02171', lv));
    this.setLabel('skill/label_caption', getText(isNew ? 'text02169' : 'text02135'));
    this.setRichText('skill/txt', isNew ? getText('text02170', name, lv) : rise);
    this.setRichText('skill/rich_intro', onDark(skillIntro));
  }

  /** As on his card; before the first star, a dark one. */
  private showStars(star: number): void {
    const row = this.getNode('starNode')!;
    row.active = true;
    for (const [name, count] of [
      ['oldStar', star - 1],
      ['newStar', star],
    ] as const) {
      if (count > 0) Factory.Instance.mingrentangFactory.updateStar({ star: count }, row.find(name));
      else showStepStars(row.find(name)!, 0);
    }
    playStep(this, row, 'oldStar', 'newStar');
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'mingrentang:prefab_mingrenroleUpStar': MingRenTangUpStar['args'];
  }
}
registerComponent('MingRenTangUpStar', MingRenTangUpStar);
