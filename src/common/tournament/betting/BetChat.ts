import { core } from '../../../core/core';
import { getText } from '../../../core/text/LanguageMgr';
import { setRichText } from '../../../core/view/widgets';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { ChatPayload } from '../../../model/records/society/ChatPayload';
import { sendable } from '../../../net/frame/argumentText';
import { Network } from '../../../net/Network';
import { ChatLog, type DialogItem, fillTextRow } from '../../chat/ChatLog';
import { outlined } from '../../chat/outlined';
import { toast } from '../../tips/toast';
import type { CupHost } from '../CupHost';

type Line = Pick<ChatPayload, 'type' | 'from' | 'fromId' | 'fromServerName' | 'msg' | 'currTime'>;

function textOf({ from, fromId, fromServerName, msg }: Line): string {
  if (Number(fromId) === 0) return getText('text00989', escapeText(from), escapeText(msg));
  return getText('text00990', escapeText(from), escapeText(fromServerName ?? ''), escapeText(msg));
}

const isSameLine = (a: Line, b: Line) => a.currTime === b.currTime && a.fromId === b.fromId && a.msg === b.msg;

/** The chat of all who follow the match on offer. A line shows when the server has passed it on, the user's own too. */
export class BetChat {
  private msgs: Line[] = [];
  private log?: ChatLog<Line>;

  constructor(
    private readonly root: CupHost,
    private readonly ui: Node,
  ) {
    core.message.on(root.cup.bets.chat.event, (_event, line) => this.addNewMsg(line as Line), this);
  }

  /** Begins anew with what the server holds. */
  refresh(): void {
    const { root } = this;
    const { fetch, type, row } = root.cup.bets.chat;
    root.loadPrefab(row, root.module, template => {
      const show = root.whileOpen((msgs: Line[]) => {
        const measure = (line: Line) => this.measure(line);
        this.log ??= new ChatLog(this.ui.find('list_view')!, { template, measure, fill: fillTextRow });
        this.msgs = [...msgs].sort((a, b) => a.currTime - b.currTime);
        this.log.show(this.msgs);
      });
      Network.Instance.send(fetch, ({ data }) => show(data.msgs), type);
    });
  }

  clickSend(): void {
    const { send, type } = this.root.cup.bets.chat;
    const editbox = this.ui.find('edit')!.get(EditBox)!;
    if (!editbox.text) return toast('text00988');
    const clear = () => {
      editbox.text = '';
    };
    Network.Instance.send(send, clear, type, sendable(editbox.text));
  }

  destroy(): void {
    core.message.offOwner(this);
  }

  private addNewMsg(line: Line): void {
    if (line.type !== this.root.cup.bets.chat.type) return;
    // A push may be handled after the history that holds its line already.
    if (this.msgs.some(known => isSameLine(known, line))) return;
    this.msgs.push(line);
    this.log?.catchUp(this.msgs);
  }

  private measure(data: Line): DialogItem<Line> {
    const testRich = this.ui.find('test_node/label_content')!;
    const { isBold } = this.root.cup.bets.chat;
    const content = isBold ? outlined(textOf(data)) : textOf(data);
    setRichText(testRich, content);
    return { content, data, x: testRich.width, y: testRich.height };
  }
}
