import { coachTagPath, showCoachFull } from '../../common/coach/coachPictures';
import { WindowDialog } from '../../common/screen/WindowDialog';
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { CoachConst } from '../../model/const/display/CoachConst';
import type { CoachRecord } from '../../model/records/squad/CoachRecord';
import { GameModule } from '../../names/GameModule';
import { MusicRes } from '../../names/MusicRes';
import { ATTR_KEYS, type Attrs } from '../../names/squad/attrs';

/** His attributes stand in `attrs`, or else in the record itself. */
type NewCoach = Pick<CoachRecord, 'name' | 'pic' | 'quality' | 'sp' | 'country' | 'style'> &
  Partial<Attrs> & { attrs?: Attrs | null };

/** Seconds in which a tap that was meant for the screen before does not close it. */
const GRACE = 0.5;

/** Presents a coach who has just been won. It is opened through the popup queue. */
export class DropCoach extends WindowDialog {
  declare args: [coach: NewCoach, onSkip?: (() => void) | null];
  protected override readonly settings = { closers: [], isPopup: true };

  protected onOpen(): void {
    const [coach, onSkip] = this.args;
    core.audioMgr.playEffect(MusicRes.GetPlayer, GameModule.Music);
    this.delayTask(() => this.closeOn('sprite_mask'), GRACE);
    this.onClickNode('btn_skip', () => {
      onSkip?.();
      this.handleClose();
    });

    showCoachFull(this, this.getNode('sprite_coach'), coach.pic);
    this.setSpriteNode('sprite_tag', coachTagPath(coach), GameModule.CoachCommon);
    this.setLabel('label_name', coach.name);
    this.setLabel('country/label_country', CoachConst.getHome(coach.country) ?? '');
    this.setLabel('style/label_country', CoachConst.getStyle(coach.style) ?? '');
    for (const key of ATTR_KEYS)
      this.setLabel(`attrGroup/${key}/num`, getText('text00013', Math.floor((coach.attrs ?? coach)[key] ?? 0)));
  }
}

declare module '../../core/view/Views' {
  interface Views {
    'coachcommon:prefab_drop_coach': DropCoach['args'];
  }
}
registerComponent('DropCoach', DropCoach);
