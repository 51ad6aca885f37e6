import { fillSlots } from '../../../common/claim/fillSlots';
import { Tool } from '../../../core/util/Tool';
import { setLabel, setShown } from '../../../core/view/widgets';
import type { Prefab } from '../../../engine/prefab/Prefab';
import type { Node } from '../../../engine/scene/Node';
import type { MailRecord } from '../../../model/records/society/MailRecord';
import { TableView3 } from '../../../widgets/tables/TableView3';
import { isFinished } from '../SocializeModel';
import { SocializePage } from '../SocializePage';

/** The list of mails. */
export class SocializeMail extends SocializePage {
  protected readonly prefabs = ['prefab_socialize_mail', 'prefab_socialize_mail_node'];
  private table!: TableView3;

  updateView(): void {
    this.table.reload2(this.mails.length);
    this.setShown('table_view/empty', this.mails.length === 0);
  }

  protected build(template: Prefab): void {
    const { host } = this;
    this.table = this.part('table_view').get(TableView3)!;
    this.table.init(0, template, (row, index) => this.fillRow(row, this.mails[index]));
    this.onTap('btn_del', () => host.ctrl.delAllMail(() => host.refreshMail()));
    this.onTap('btn_add', () => host.ctrl.receiveAllMail(() => host.refreshMail()));
  }

  protected override onOpen(): void {
    this.updateView();
  }

  private get mails(): MailRecord[] {
    return this.host.model.mailData.mails;
  }

  private fillRow(row: Node, mail?: MailRecord): void {
    row.active = mail !== undefined;
    if (!mail) return;
    setLabel(row.find('label_name'), mail.title);
    setLabel(row.find('label_time'), Tool.ms2DHM(this.host.model.currTime - mail.sendTime));
    setShown(row.find('sprite_mask'), isFinished(mail));
    setShown(row.find('label_plain'), !mail.items?.length);
    fillSlots(row.find('rewards'), mail.items);
    this.host.onClickNode(row.find('sprite_bg'), () => this.read(mail));
  }

  private read(mail: MailRecord): void {
    const { host } = this;
    const show = () => host.openMailDetail(mail);
    if (mail.isRead) show();
    else host.ctrl.readMail(mail.id, () => host.refreshMail(show));
  }
}
