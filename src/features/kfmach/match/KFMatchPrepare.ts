import { claim } from '../../../common/claim/claim';
import { toast } from '../../../common/tips/toast';
import { editLineup, hasTips } from '../../../common/tournament/live';
import { getText } from '../../../core/text/LanguageMgr';
import { registerComponent } from '../../../engine/scene/registry';
import type { RoomUpdate } from '../../../model/records/competitions/tournament';
import { User } from '../../../model/User';
import { RoomEvent } from '../../../names/competitions/tournament';
import { BattleType } from '../../../names/match/battle';
import { Actions } from '../../../net/Network';
import { LeagueRoom } from './LeagueRoom';

const CHEER_TIP = 'clubLeagueGuwu';

/** The first generation's room, in which the members of both clubs cheer. Only the coach player may change the line-up. */
export class KFMatchPrepare extends LeagueRoom {
  protected readonly lastHidden = ['mid/btn_cheer', 'mid/btn_format', 'mid/btn_format2', 'mid/rich_cheer_reward'];

  protected override updateView(): void {
    const { isEditor } = this.data;
    const look = { ...this.lineupLook(), battleType: BattleType.Guess_SPCup };
    super.updateView();
    this.setShown('mid/btn_format', isEditor);
    this.setShown('mid/btn_format2', !isEditor);
    this.onClickNode('mid/btn_format2', () => editLineup(this.room.live, look));
    this.onClickNode('mid/btn_cheer', this.clickCheer);
    this.updateMid();
  }

  protected override updateTips(): void {
    super.updateTips();
    this.setShown('mid/btn_cheer/sprite_tip', hasTips(CHEER_TIP));
  }

  protected override handlePush(update: RoomUpdate): void {
    const { eventType, ...counts } = update;
    if (eventType !== RoomEvent.cheered) return super.handlePush(update);
    Object.assign(this.room.match, counts);
    this.updateMid();
  }

  private updateMid(): void {
    const { hostEffect, guestEffect, hostInspireNum, guestInspireNum, supportFlag, guwuReward } = this.room.match;
    const [reward] = guwuReward ?? [];
    this.updateCheer('mid/cheer/left', hostEffect, hostInspireNum);
    this.updateCheer('mid/cheer/right', guestEffect, guestInspireNum);
    this.setLabel('mid/btn_cheer/label_btn', getText(supportFlag ? 'text00750' : 'text00751'));
    this.setRichText('mid/rich_cheer_reward', reward ? getText('text00752', reward.pic, reward.num) : '');
  }

  private updateCheer(path: string, effect = '', count = 0): void {
    this.setRichText(`${path}/rich_cheer`, getText('text00749', effect.split('=')[1] ?? 0));
    for (const head of this.getNode(`${path}/heads`)!.children.slice(0, count)) head.active = true;
  }

  private clickCheer(): void {
    const { match } = this.room;
    if (match.supportFlag) return toast('text00750');
    const refetch = this.whileOpen(() => {
      match.supportFlag = true;
      User.Instance.removeTipsMap(CHEER_TIP);
      this.updateMid();
    });
    claim(Actions.KFMatchSupport, [match.id], { refetch });
  }
}

declare module '../../../core/view/Views' {
  interface Views {
    'kfmach-dialog-prepare:prefab_kfmatch_prepare': KFMatchPrepare['args'];
  }
}
registerComponent('KFMatchPrepare', KFMatchPrepare);
