/*
 * Feeds chat messages into a short list that follows the newest line. Stored messages and those
 * from `Event_Chat` gather in `msgs`; `drain` measures them and moves them to `dialogData` and the
 * list, unless the strip is paused or the cell's prefab hasn't loaded. When the list would grow
 * too long, `rebuild` starts it again with the newest lines only.
 */
import { core } from '../../core/core';
import { getText } from '../../core/text/LanguageMgr';
import type { BaseView } from '../../core/view/BaseView';
import { escapeText } from '../../engine/draw/richtext/escapeText';
import type { Prefab } from '../../engine/prefab/Prefab';
import type { Node } from '../../engine/scene/Node';
import type { ChatPayload } from '../../model/records/society/ChatPayload';
import { User } from '../../model/User';
import { Events } from '../../names/Events';
import { GameModule } from '../../names/GameModule';
import { ChatType } from '../../names/society/chat';
import { ListView3 } from '../../widgets/lists/ListView3';

/**
 * Also decides what the strip shows: messages of a type without an entry are left out.
 */
const CHANNEL_ICONS: Partial<Record<ChatType, string>> = {
  [ChatType.privat]: 'private',
  [ChatType.local]: 'world',
  [ChatType.system]: 'system',
  [ChatType.unionTeam]: 'unionteam',
};

/** Lines that stay when the list has grown to twice as many. */
const KEPT_LINES = 30;

interface Line {
  content: string;
  height: number;
  type: ChatType;
}

/** The strip of the newest chat lines above the navigation bar. */
export class DialogView {
  private readonly listView2: ListView3;
  /**
   * Filled only to measure how high a text becomes.
   */
  private readonly testRich: Node;
  private dialogNode?: Prefab;
  /** Messages that are not in the list yet. */
  private msgs: ChatPayload[];
  /**
   * One entry for each row of the list, in the same order, because `update` finds a cell's line by
   * its index.
   */
  private dialogData: Line[] = [];
  private isPause: boolean;

  constructor(
    private readonly rootView: BaseView,
    ui: Node,
  ) {
    this.listView2 = ui.find('list_view')!.get(ListView3)!;
    this.testRich = ui.find('test_node/label_content')!;
    this.isPause = !rootView.node.active;
    const stored = [...(User.Instance.social?.msg.values() ?? [])].flat();
    // Oldest first, across all channels, since `rebuild` keeps the end of the array.
    this.msgs = stored
      .filter(({ type, shareType }) => CHANNEL_ICONS[type] && !shareType)
      .sort((a, b) => a.currTime - b.currTime);
    core.message.on(Events.Event_Chat, (_event, message: ChatPayload) => this.addNewMsg(message), rootView);
    rootView.loadPrefab('dialog/prefab_dialog_node', GameModule.Common, prefab => {
      this.dialogNode = prefab;
      this.rebuild(prefab);
    });
  }

  pause(): void {
    this.isPause = true;
  }

  resume(): void {
    this.isPause = false;
    this.drain();
  }

  private addNewMsg(message: ChatPayload): void {
    if (!CHANNEL_ICONS[message.type] || (message.type === ChatType.local && message.shareType)) return;
    // Keeps the last 29 and adds the new one, so that a long pause leaves no more than 30 waiting.
    this.msgs = [...this.msgs.slice(1 - KEPT_LINES), message];
    this.drain();
  }

  private drain(): void {
    if (this.isPause || !this.dialogNode) return;
    // With 58 lines and 2 waiting, 60 are still appended to; with 3 waiting, 61 is too many and
    // the newest 30 remain.
    if (this.dialogData.length + this.msgs.length > 2 * KEPT_LINES) return this.rebuild(this.dialogNode);
    for (const message of this.msgs.splice(0)) {
      const line = this.measure(message);
      // Must come before the list grows, as the new row's index has to find its line.
      this.dialogData.push(line);
      // Nobody scrolls the strip, so it always follows.
      this.listView2.add(line.height, true);
    }
  }

  private rebuild(template: Prefab): void {
    // Cut before measuring, so that no text is laid out that would be dropped at once.
    const waiting = this.msgs.splice(0).slice(-KEPT_LINES);
    this.dialogData = [...this.dialogData, ...waiting.map(message => this.measure(message))].slice(-KEPT_LINES);
    this.listView2.init(this.dialogData.length, template, (cell, index) => this.update(cell, index));
  }

  private measure({ from, msg, type }: ChatPayload): Line {
    // Name and message are escaped because the result is set as rich text, where their own tags
    // would take effect.
    const content = getText('text00543', escapeText(from ?? ''), escapeText(msg));
    this.rootView.setRichText(this.testRich, content);
    return { content, height: this.testRich.height, type };
  }

  private update(cell: Node, index: number): void {
    const { content, height, type } = this.dialogData[index];
    cell.name = String(index);
    cell.height = height;
    this.rootView.setRichText(cell.find('label_content'), content);
    const icon = `texture/dialog/sprite_dialog_${CHANNEL_ICONS[type]}/spriteFrame`;
    this.rootView.setSpriteNode(cell.find('sprite_type'), icon, GameModule.Common, false);
  }
}
