import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import { CoachConst } from '../../../model/const/display/CoachConst';
import type { CardSkill } from '../../../model/records/squad/CardRecord';
import type { CoachSkillRecord } from '../../../model/records/squad/CoachRecord';
import { Events } from '../../../names/Events';
import { GameModule } from '../../../names/GameModule';
import { type PicturePath, skillIcon } from '../../../widgets/cards/playerPictures';
import { WindowDialog } from '../../screen/WindowDialog';

/** What the dialog says of a skill of any kind. */
interface Description {
  name: string;
  icon: PicturePath;
  frame?: PicturePath;
  /** Key of the text that names its kind. */
  kind?: string;
  isRed?: boolean;
  effect: string;
  next?: string;
}

interface Science {
  name: string;
  intro: string;
  pic: string;
}

const PLAYER_KINDS: Record<number, string> = {
  1: 'text01349',
  2: 'text01350',
  4: 'text01347',
  5: 'text01351',
  6: 'text01345',
  11: 'text01352',
};
const COACH_KINDS: Record<number, string> = { 1: 'text01345', 2: 'text01346', 3: 'text01347', 4: 'text01348' };
/** The height of the texts for which the window has room, and that of one more line. */
const ROOM = 173.68;
const LINE = 34;

const ofPlayer = (skill: CardSkill, band: number): Description => ({
  name: skill.skillName,
  icon: skillIcon(skill.pic),
  frame: [`textures/sprite_bigBgSkill_${band}`, GameModule.Role],
  kind: PLAYER_KINDS[skill.skillType],
  isRed: skill.skillType === 1,
  effect: getText('text00584', skill.skillLv, skill.intro),
  next: skill.introNext && getText('text00586', skill.introNext),
});

const ofCoach = (skill: CoachSkillRecord, band: number): Description => ({
  name: skill.skillName,
  icon: [`skill/${skill.pic}`, GameModule.CoachCommon],
  frame: [`textures/sprite_skillBg_${band}`, GameModule.CoachCommon],
  kind: COACH_KINDS[skill.skillType],
  isRed: skill.skillType === 2,
  effect: getText('text00584', skill.skillLv, skill.intro),
  next: skill.introNext && getText('text00585', CoachConst.getQualityTxt(skill.nextQuality ?? 0) ?? '', skill.nextStar),
});

const ofScience = ({ name, intro, pic }: Science): Description => ({
  name,
  icon: [`icon/${pic}`, GameModule.UnionUI],
  effect: getText('text00583', intro),
});

/** Describes a skill of a player or a coach, or a science of the association. */
export class ComRoleDetailSkill extends WindowDialog {
  declare args: [record: unknown, band: number, isCoach?: boolean, isScience?: boolean];
  protected override readonly settings = { grows: true };

  protected onOpen(): void {
    const { name, icon, frame, kind, isRed, effect, next } = this.describe();
    this.setLabel('window/label_name', name);
    this.setSpriteNode('window/sprite_skill', ...icon);
    if (frame) this.setSpriteNode('window/sprite_frame', ...frame);
    this.setShown('window/kind', !!kind);
    this.setShown('window/kind/red', !!isRed);
    if (kind) this.setLabel('window/kind/txt', getText(kind));
    this.setRichText('window/rich_intro', next ? `${effect}<br/>${next}` : effect);
    const excess = this.getNode('window/rich_intro')!.height - ROOM;
    if (excess > 0) this.getNode('window/frame')!.height += LINE * Math.floor(excess / LINE + 1);
    core.message.dispatchEvent(Events.Event_EnterRoleSkillDetail, null);
  }

  private describe(): Description {
    const [record, band, isCoach, isScience] = this.args;
    if (isScience) return ofScience(record as Science);
    return isCoach ? ofCoach(record as CoachSkillRecord, band) : ofPlayer(record as CardSkill, band);
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'common:role/prefab_comRoleSkillDetail': ComRoleDetailSkill['args'];
  }
}
registerComponent('ComRoleDetailSkill', ComRoleDetailSkill);
