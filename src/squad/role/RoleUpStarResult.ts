import { playResultHead, playStep, SHARE_DELAY, showStepStars, slideIn } from '../../common/growth/resultMotion';
import { type StarResultArgs, UpType } from '../../common/growth/starUp';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { offerShare, SDKShareType } from '../../common/share/SDKShareCompt';
import { Logger } from '../../core/log/Logger';
import { getText } from '../../core/text/LanguageMgr';
import type { Node } from '../../engine/scene/Node';
import { registerComponent } from '../../engine/scene/registry';
import { GameModule } from '../../names/GameModule';
import { COACH_LINES, fillRisenLines, PLAYER_LINES } from './risenLines';

const looks = {
  player: {
    lines: PLAYER_LINES,
    icon: ['upStar/sprite_icon_', GameModule.Role],
    tag: ['texture/membertag/tag', GameModule.Common],
    portrait: ['textures/player_full/sprite_portrait_full_', GameModule.PlayerRoleFull],
  },
  coach: {
    lines: COACH_LINES,
    icon: ['textures/sprite_attr_', GameModule.CoachCommon],
    tag: ['textures/sprite_tag', GameModule.CoachCommon],
    portrait: ['sprite_portrait_full_', GameModule.CoachRoleFull],
  },
} as const;
/** Coaches up to this quality are not worth telling of. */
const PLAIN_COACH = 3;
const SLIDE = 0.15;
const LINE_GAP = 0.05;

/** A player or a coach has gained a star or a quality. It comes through the popup queue. */
export class RoleUpStarResult extends WindowDialog {
  declare args: StarResultArgs;
  protected override readonly settings = { isPopup: true };

  protected onOpen(): void {
    Logger.info('RoleUpStarResult >>>>>> {}', JSON.stringify(this.args));
    this.showPicture(this.getNode('top/role'), 'portrait', this.args[3].pic);
    this.setTypeNode();
    slideIn(this, this.getNode('mid'), { y: -470 }, SLIDE);
    for (const [n, line] of this.setLvAttr().entries()) slideIn(this, line, { x: -700 }, SLIDE, SLIDE + LINE_GAP * n);
    this.delayTask(() => this.offerToShare(), SHARE_DELAY);
  }

  private get look() {
    return this.args[4] ? looks.coach : looks.player;
  }

  private showPicture(node: Node | undefined, kind: 'icon' | 'tag' | 'portrait', key: string): void {
    const [path, module] = this.look[kind];
    this.setSpriteNode(node, path + key, module, false);
  }

  private setLvAttr(): Node[] {
    const [{ attrsBefore, attrsAfter }, , , , isCoach] = this.args;
    const written = (value: number) => (isCoach ? getText('text00013', value) : value);
    const lines = this.getNode('mid/content')!.children;
    return fillRisenLines(lines, this.look.lines, attrsBefore, attrsAfter, (line, key, name) => {
      this.showPicture(line.find('icon'), 'icon', key);
      this.setLabel(line.find('txtName'), getText(name));
      this.setLabel(line.find('txtOldNum'), written(attrsBefore[key]));
      this.setLabel(line.find('txtNewNum'), written(attrsAfter[key]));
    });
  }

  private setTypeNode(): void {
    const [{ beforeQuality, afterQuality, sp }, upType, oldStar, , isCoach] = this.args;
    const kind = upType === UpType.quality ? 'break' : 'star';
    const row = this.getNode(`typeNode/${kind}Node`)!;
    row.active = true;
    if (upType === UpType.quality) {
      this.showPicture(row.find('tag_before'), 'tag', `${beforeQuality}_${sp}`);
      this.showPicture(row.find('tag_after'), 'tag', `${afterQuality}_${sp}`);
      playStep(this, row, 'tag_before', 'tag_after', 0.2);
    } else {
      showStepStars(row.find('oldStar')!, oldStar);
      showStepStars(row.find('newStar')!, oldStar + 1);
      playStep(this, row, 'oldStar', 'newStar');
    }
    this.setShown(`title/${kind}/coach`, !!isCoach);
    playResultHead(this, this.getNode(`title/${kind}`), this.getNode('top/role'));
  }

  private offerToShare(): void {
    const [{ sp, newHandbook, afterQuality }, , , { currQuality = afterQuality }, isCoach] = this.args;
    if (isCoach) offerShare(this.node, SDKShareType.CoachUpStar, currQuality > PLAIN_COACH && newHandbook);
    else offerShare(this.node, SDKShareType.MemberUpStar, sp === 1 && newHandbook);
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'role:prefab_roleUpStarResult': RoleUpStarResult['args'];
  }
}
registerComponent('RoleUpStarResult', RoleUpStarResult);
