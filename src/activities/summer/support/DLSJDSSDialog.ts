import { ChatLog, fillTextRow } from '../../../common/chat/ChatLog';
import { measureText } from '../../../common/chat/measureText';
import { outlined } from '../../../common/chat/outlined';
import { toast } from '../../../common/tips/toast';
import { core } from '../../../core/core';
import type { BaseView } from '../../../core/view/BaseView';
import { escapeText } from '../../../engine/draw/richtext/escapeText';
import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { GlobalMessage } from '../../../model/records/society/ChatPayload';
import { Events } from '../../../names/Events';
import { ChatType } from '../../../names/society/chat';
import { sendable } from '../../../net/frame/argumentText';
import { Actions, Network } from '../../../net/Network';

const CHANNEL = ChatType.dls_jdss;

function lineOf({ from, fromId, fromServerName, msg }: GlobalMessage): string {
  const [name, text] = [escapeText(from), escapeText(msg)];
  const line =
    Number(fromId) === 0
      ? `<color=#FFDB1F>${name}:  ${text}</color>`
      : `${name}<color=#87ffc2>（${escapeText(fromServerName)}）</color>:  ${text}`;
  return outlined(line);
}

/** The chat room below the focus match. It is in the server's group while its window is open, also after a reconnection. */
export class DLSJDSSDialog {
  private log?: ChatLog<GlobalMessage>;
  /** Absent until the history has come. */
  private messages?: GlobalMessage[];
  private hasJoined = false;

  constructor(
    private readonly view: BaseView,
    private readonly node: Node,
  ) {
    view.loadPrefab('jdss/prefab_dls_jdss_dialog_node', view.module, template => {
      const measure = (message: GlobalMessage) => measureText(node, lineOf(message), message);
      this.log = new ChatLog(node.find('list_view')!, { template, measure, fill: fillTextRow });
      core.message.on(
        Events.Event_Reconnect,
        view.whileOpen(() => this.join()),
        view,
      );
      this.join();
    });
    const onMessage = view.whileOpen((_event: string, message: GlobalMessage) => this.addNewMsg(message));
    core.message.on(Events.Event_SocialGetNewDLSJDSSMsg, onMessage, view);
  }

  leave(): void {
    if (this.hasJoined) Network.Instance.send(Actions.ChatRemoveGlobalGroup, undefined, CHANNEL);
  }

  private join(): void {
    const show = this.view.whileOpen((msgs: GlobalMessage[]) => {
      this.messages = [...msgs].sort((a, b) => a.currTime - b.currTime);
      this.log?.show(this.messages);
    });
    const take = () => {
      this.hasJoined = true;
      this.view.onClickNode(this.node.find('btn_send'), () => this.clickSend());
      Network.Instance.send(Actions.ChatGetGlobalInfo, ({ data }) => show(data.msgs ?? []), CHANNEL);
    };
    Network.Instance.send(Actions.ChatAddGlobalGroup, this.view.whileOpen(take), CHANNEL);
  }

  private addNewMsg(message: GlobalMessage): void {
    if (!this.messages) return;
    this.messages.push(message);
    this.log?.catchUp(this.messages);
  }

  private clickSend(): void {
    const box = this.node.find('edit')!.get(EditBox)!;
    const clear = () => Object.assign(box, { text: '' });
    if (box.text === '') toast('text00988');
    else Network.Instance.send(Actions.ChatGlobalSend, clear, null, sendable(box.text), CHANNEL);
  }
}
