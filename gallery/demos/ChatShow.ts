/*
 * Shows a chat that grows by a message every 1.5 seconds. The row prefab is loaded first; its
 * callback sets up the list and starts the timer for `write`, which adds a row and schedules
 * itself again. `fillRow` derives a row's whole content from its index.
 */
import { BaseNode } from '../../src/core/view/BaseNode';
import { setLabel } from '../../src/core/view/widgets';
import { Component } from '../../src/engine/scene/Component';
import type { Node } from '../../src/engine/scene/Node';
import { registerComponent } from '../../src/engine/scene/registry';
import { Factory } from '../../src/widgets/cards/Factory';
import { ListView3 } from '../../src/widgets/lists/ListView3';

const PHRASES = [
  '大家好！',
  '今晚的联赛谁来帮忙？',
  '我刚抽到一名传奇前锋，速度快、射门准，正好补上阵容里最后一个缺口。',
  '求一个靠谱的门将。',
  '恭喜恭喜！记得先升训练场，再去升体育场，这样收益来得更快，后面也不缺材料。',
];
/** Seconds between two new messages. */
const PACE = 1.5;

/** A chat in which somebody writes all the time. */
export class ChatShow extends Component {
  private readonly loader = new BaseNode('ChatShow');
  private list!: ListView3;

  override onLoad(): void {
    this.list = this.node.find('list')!.get(ListView3)!;
    this.loader.loadPrefab('tables/chat_row', 'gallery', row => {
      this.list.init(300, row, (node, index) => this.fillRow(node, index));
      this.scheduleOnce(() => this.write(), PACE);
    });
  }

  override onDestroy(): void {
    this.loader.destroy();
  }

  private write(): void {
    this.list.add(110);
    this.scheduleOnce(() => this.write(), PACE);
  }

  private fillRow(row: Node, index: number): void {
    // Row 10 gets hair, face and clothes 1; hair and clothes repeat after 23 rows.
    const look = (index * 7) % 23;
    Factory.Instance.cardFactory.setAvatarHead(
      row.find('head')!,
      `hair_${look},face_${look % 9},clothes_${look}_s,,skin_fleshcolor`,
    );
    setLabel(row.find('name'), `经理 ${index + 1}`);
    const bubble = row.find('bubble')!;
    const text = bubble.find('text')!;
    // Steps of three reach all five phrases, and odd rows say theirs twice.
    setLabel(text, PHRASES[(index * 3) % PHRASES.length]!.repeat(1 + (index % 2)));
    // The text must be set before its height is read: 60 gives a bubble of 100 and a row of 134.
    bubble.height = text.height + 40;
    row.height = bubble.height + 34;
  }
}

registerComponent('ChatShow', ChatShow);
