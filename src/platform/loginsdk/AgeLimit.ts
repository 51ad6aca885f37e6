import { Config } from '../../core/config/Config';
import { Platform } from '../../core/config/Platform';
import type { BaseView } from '../../core/view/BaseView';
import { Sprite } from '../../engine/draw/sprite/Sprite';
import type { Node } from '../../engine/scene/Node';
import { GameModule } from '../../names/GameModule';
import { Document, openDocument } from '../entry/AgreementPrompt';
import { hostGroups } from '../sdk/hostGroups';
import { SdkManager } from '../sdk/SdkManager';

/** Hosts that leave the age rating to the game; the others have a picture and a page of their own. */
const hasOwnRating = (): boolean => {
  const host = Config.Instance.platform;
  return hostGroups.pages.includes(host) && host !== Platform.Huawei && host !== Platform.H5Game;
};

/** The badge with the age from which the game may be played. */
export class AgeLimit {
  private readonly badge: Node;

  constructor(private readonly root: BaseView) {
    this.badge = root.getNode('sprite_agelimit')!;
    root.onClickNode(this.badge, () => {
      if (hasOwnRating()) openDocument(Document.ageRating);
      else SdkManager.Instance.showAgeAppropriateDialog();
    });
  }

  show(): void {
    const { root, badge } = this;
    if (hasOwnRating()) return root.setSpriteNode(badge, 'sprite_agelimit', GameModule.LoginSdk);
    SdkManager.Instance.getLimitAgeUrl(url => {
      if (url && badge.isValid) root.resLoader.loadRemoteImage(url, picture => this.showPicture(picture));
    });
  }

  private showPicture(picture: Sprite['picture']): void {
    this.badge.get(Sprite)!.picture = picture;
    this.badge.active = true;
  }
}
