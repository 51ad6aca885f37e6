import { commonCells, RecordList } from '../../../common/screen/RecordList';
import { setLabel, setRichText } from '../../../core/view/widgets';
import { ScrollView } from '../../../engine/widgets/ScrollView';
import type { RewardRecord } from '../../../model/records/RewardRecord';
import type { MailRecord } from '../../../model/records/society/MailRecord';
import { CardFactory } from '../../../widgets/cards/CardFactory';
import { SocializeWindow } from '../SocializePage';

const CONTENT = 'window/scroll_content/view/content';
const BODY_WIDTH = 482;
const BODY_FOOT = 15;

/** One mail with all its attachments. */
export class SocializeMailDetail extends SocializeWindow<[mail: MailRecord]> {
  protected readonly prefabs = ['prefab_socialize_mail_detail'];
  private data!: MailRecord;
  private attachments!: RecordList<RewardRecord>;

  protected build(): void {
    this.attachments = new RecordList(this.host, `${this.node.name}/window/ItemList`, commonCells.card, (card, item) =>
      CardFactory.Instance.setCard(card, item, null, true, true),
    );
    this.onTap('window/btn_confirm', this.take);
    this.onTap('window/btn_del', this.delete);
  }

  protected override onOpen(mail: MailRecord): void {
    this.data = mail;
    this.updateView();
    this.part('window/scroll_content').get(ScrollView)?.scrollToTop();
  }

  private updateView(): void {
    const { title, content, items, rewardState } = this.data;
    const body = this.part(`${CONTENT}/label_content`);
    const canTake = items?.length > 0 && rewardState !== 1;
    setLabel(this.part('window/label_name'), title);
    setRichText(body, `<u><b>${(content ?? '').replaceAll('\\n', '\n')}</b></u>`);
    this.part(CONTENT).setSize(BODY_WIDTH, body.height + BODY_FOOT);
    this.setShown('window/btn_confirm', canTake);
    this.setShown('window/btn_del', !canTake);
    this.setShown('window/label_plain', !items?.length);
    this.attachments.showFromStart(items ?? []);
  }

  private take(): void {
    const mail = this.data;
    this.host.ctrl.receiveMail(mail.id, () => {
      mail.rewardState = 1;
      this.updateView();
      this.host.refreshMail();
    });
  }

  private delete(): void {
    this.host.ctrl.delMail(this.data.id, () => {
      this.host.refreshMail();
      this.close();
    });
  }
}
