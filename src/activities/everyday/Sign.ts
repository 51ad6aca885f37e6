import { getText } from '../../core/text/LanguageMgr';
import { registerComponent } from '../../engine/scene/registry';
import { GameConst } from '../../model/const/GameConst';
import { finishGuideAction, triggerGuide } from '../../model/guideEvents';
import type { ItemRecord } from '../../model/records/ItemRecord';
import { User } from '../../model/User';
import { ActivityId } from '../../names/activities/ActivityId';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { SdkManager } from '../../platform/sdk/SdkManager';
import { openMemberDetail } from '../../widgets/cards/detailDialogs';
import { fullPortrait } from '../../widgets/cards/playerPictures';
import type { ActivitySettings } from '../frame/ActivityWindow';
import { DayWindow, isInFirstStages } from '../frame/DayWindow';
import type { SignInfo } from './records';

/** How the seventh day's player is shown, from season 1 on. */
const SEASONS = [
  { type: 3, scale: 1, name: 'prefab.prefab_sign.label_name2047' },
  { type: 2, scale: 1.2, name: 'text18488' },
  { type: 0, scale: 1, name: 'text18489' },
];

const STAR = 'window/content/day7/roleNode';

/** The seven-day sign-in, which claims by itself. */
export class Sign extends DayWindow<SignInfo> {
  protected readonly settings: ActivitySettings = {
    id: ActivityId.Sign,
    opening: 'dialogFirst',
    grows: true,
    marksOpened: true,
    isPopup: true,
    isForced: isInFirstStages,
  };

  override handleClose(): void {
    super.handleClose();
    finishGuideAction(GameConst.GuideFunc_CitySpecial_openMission_Finish, null);
  }

  protected override onOpen(): void {
    super.onOpen();
    SdkManager.Instance.mediaReport('Activity');
  }

  protected override draw(info: SignInfo): void {
    super.draw(info);
    this.showStar(info.detailInfo[6]?.reward[0]);
  }

  protected override onFirstDraw(): void {
    triggerGuide(Events.Event_Guide_Trigger_EnterSign);
  }

  private showStar(star: ItemRecord | undefined): void {
    if (!star) return;
    const season = SEASONS[User.Instance.gameSeason - 1];
    this.setSpriteNode(`${STAR}/role`, ...fullPortrait(star.pic));
    this.onClickNode(STAR, () => openMemberDetail(star));
    if (!season) return;
    this.getNode(`${STAR}/role`)?.setScale(season.scale);
    this.setSpriteNode(
      `${STAR}/sprite_type`,
      `texture/card/sprite_card_type_${season.type}/spriteFrame`,
      GameModule.Common,
    );
    this.setLabel(`${STAR}/label_name`, getText(season.name));
  }
}

registerComponent('Sign', Sign);
