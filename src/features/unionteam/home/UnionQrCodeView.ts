import { WindowDialog } from '../../../common/screen/WindowDialog';
import { Sprite } from '../../../engine/draw/sprite/Sprite';
import { registerComponent } from '../../../engine/scene/registry';
import type { OwnClub } from '../../../model/records/society/ClubInfo';
import { ClubConst } from '../../../names/society/club';
import { Actions, Network } from '../../../net/Network';
import { SdkManager } from '../../../platform/sdk/SdkManager';
import { noteCaptainHasSeen } from './groupCode';

const UPLOADS = ['window/none/btnUpload', 'window/present/btnRenew'];

/** The code of the club's chat group. The captain uploads it. */
export class UnionQrCodeView extends WindowDialog {
  /** The record of the club's home itself: an upload changes it. */
  declare args: [{ clubInfo: OwnClub }];

  protected onOpen(): void {
    const [{ clubInfo }] = this.args;
    const isCaptain = clubInfo.myInfo.pos === ClubConst.cap;
    for (const path of UPLOADS) {
      this.setShown(path, isCaptain);
      this.onClickNode(path, () => this.upload(clubInfo));
    }
    this.showCode(clubInfo.qrCodeUrl);
    if (isCaptain) noteCaptainHasSeen();
    Network.Instance.send(Actions.club_viewClubQrCode);
  }

  private showCode(url: string): void {
    this.setShown('window/none', !url);
    this.setShown('window/present', !!url);
    if (!url) return;
    const code = this.findComponent('window/present/code', Sprite)!;
    this.resLoader.loadRemoteImage(url, picture => {
      code.picture = picture;
      code.node.active = true;
    });
  }

  private upload(club: OwnClub): void {
    SdkManager.Instance.uploadImageToWechatMoment(`${club.id}`, club.name, url => {
      club.qrCodeUrl = url;
      if (!this.markClose) this.showCode(url);
    });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'unionteam:view/prefab_union_qrCode': UnionQrCodeView['args'];
  }
}
registerComponent('UnionQrCodeView', UnionQrCodeView);
