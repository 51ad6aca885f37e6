import { setRichText } from '../../core/view/widgets';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import { ListView3 } from '../../widgets/lists/ListView3';

/** A message as a list shows it: its rich text, how wide that is on one line, and how high in its bubble. */
export interface DialogItem<Message> {
  content: string;
  data: Message;
  x: number;
  y: number;
}

/** How messages become rows. */
export interface ChatRows<Message> {
  template: Prefab;
  measure(message: Message): DialogItem<Message>;
  /** Sets all that a row shows, and its height. */
  fill(row: Node, item: DialogItem<Message>): void;
}

/** A list of messages that only grows. Each is measured once. */
export class ChatLog<Message> {
  private dialogList: DialogItem<Message>[] = [];
  private readonly list: ListView3;

  constructor(
    listNode: Node,
    private readonly rows: ChatRows<Message>,
  ) {
    this.list = listNode.get(ListView3)!;
  }

  /** How many messages have their items. */
  get msgIndex(): number {
    return this.dialogList.length;
  }

  /** Begins anew, at the newest message. */
  show(messages: readonly Message[]): void {
    const { template, measure, fill } = this.rows;
    this.list.clear();
    this.dialogList = messages.map(measure);
    this.list.init(this.msgIndex, template, (row, index) => fill(row, this.dialogList[index]));
  }

  /** Appends what has been added to the messages since. */
  catchUp(messages: readonly Message[]): void {
    for (const message of messages.slice(this.msgIndex)) {
      const item = this.rows.measure(message);
      this.dialogList.push(item);
      this.list.add(item.y);
    }
  }
}

/** For rows that are one rich text, "label_content". */
export function fillTextRow(row: Node, { content, y }: { content: string; y: number }): void {
  setRichText(row.find('label_content'), content);
  row.height = y;
}
