import { getText } from '../../../core/text/LanguageMgr';
import { Tool } from '../../../core/util/Tool';
import { setLabel } from '../../../core/view/widgets';
import type { Generation, SeasonRecord, ZoneServer } from '../../../model/records/zone';
import { User } from '../../../model/User';
import type { ActionRecord } from '../../../net/actions/ActionRecord';
import { Network } from '../../../net/Network';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { skipAnnouncement } from '../../hud/notices/competitions';
import { FullPanel } from '../../screen/FullPanel';
import { toast } from '../../tips/toast';
import { serverText } from '../teams';
import { datesText } from '../times';

/** How far above the champion's server its crown stands. */
const CROWN_ABOVE = 155;

/** The way into a competition between servers: how its season stands, and the sign-up. */
export abstract class EntryPanel<Season extends SeasonRecord> extends FullPanel {
  protected abstract readonly generation: Generation;
  /** Key of the competition's notice. */
  protected abstract readonly notice: 'clubLeague' | 'playerCup';
  /** The step between two seasons. */
  protected abstract readonly rest: number;
  protected abstract readonly signUp: ActionRecord;
  /** There once the buttons that need it show. */
  protected data!: Season;

  protected abstract fetch(done: (data: Season) => void): void;

  protected abstract updateView(): void;

  /** The buttons at the screen's foot, by their names. */
  protected abstract cornerButtons(): Record<string, () => void>;

  protected onOpen(): void {
    for (const [name, click] of Object.entries(this.cornerButtons())) this.onClickNode(`corners/${name}`, click);
    this.onClickNode('btn_tip', this.clickTip);
    this.onClickNode('tip/sprite_btn', () => this.setShown('tip', false));
    this.onClickNode('mid/sign/btn_sign', this.clickSign);
    this.getData();
    this.putOutReminder();
  }

  /** The server may tell of the season only now that the player has shown an interest. */
  protected override onLeave(): void {
    this.putOutReminder();
  }

  /** Who is here needs no reminder to sign up. */
  private putOutReminder(): void {
    User.Instance.markTip(this.notice, 'hasSignUp');
  }

  protected updateTitle(): void {
    const { zoneId, round, season } = this.data;
    const isFirst = this.generation === 1;
    this.setLabel('mid/label_match', isFirst ? getText('text00764', zoneId, round) : getText('text00744', season));
  }

  protected updateSignUp(): void {
    const { cd, hasSignUp } = this.data;
    this.setRichText('mid/sign/rich_time', getText('text00765', Tool.ms2DHM3(cd)));
    this.setLabel('mid/sign/btn_sign/label_btn', getText(hasSignUp ? 'text00766' : 'text00768'));
  }

  protected get nextRoundText(): string {
    const { nextRoundInfo } = this.data;
    return nextRoundInfo ? datesText('text00770', nextRoundInfo) : getText('text00771');
  }

  /** The two servers of a stage. */
  protected updateTeams(): void {
    this.updateTeam('mid/team/left', this.data.server1);
    this.updateTeam('mid/team/right', this.data.server2);
  }

  /** The four servers of the finals, in the slots that begin so, and the crown beside them. */
  protected updateFinals(slots: string): void {
    for (const i of [0, 1, 2, 3]) {
      const server = this.data.serverList?.[i];
      const slot = this.getNode(`${slots}${i + 1}`)!;
      this.updateTeam(`${slots}${i + 1}`, server);
      if (server?.isChampion !== 1) continue;
      const crown = slot.parent!.find('sprite_final')!;
      crown.active = true;
      crown.setPosition(slot.x, slot.y + CROWN_ABOVE);
    }
  }

  private getData(): void {
    this.fetch(
      this.whileOpen(data => {
        this.data = data;
        if (data.step !== this.rest) skipAnnouncement(this.notice);
        this.setShown('corners', true);
        this.setShown('btn_tip', true);
        this.updateView();
      }),
    );
  }

  private updateTeam(path: string, server?: ZoneServer | null): void {
    this.setShown(path, !!server);
    if (!server) return;
    const { fifaInfo, fifaId, serverId } = server;
    if (fifaInfo) CardFactory.Instance.setUnionHead(this.getNode(`${path}/sprite_badge`), fifaInfo.pic);
    setLabel(this.getNode(`${path}/label_name`), fifaInfo?.name ?? fifaId);
    setLabel(this.getNode(`${path}/label_server`), serverText(serverId));
  }

  private clickTip(): void {
    this.setShown('tip', true);
    if (this.generation === 1) this.setLabel('tip/label_region', getText('text00772', this.data.zoneId));
    this.setLabel('tip/label_servers', this.data.zoneServerList);
  }

  private clickSign(): void {
    if (this.data.hasSignUp) return toast('text00766');
    Network.Instance.send(this.signUp, () => {
      toast('text00773');
      this.getData();
    });
  }
}
