import type { Node } from '../../../engine/scene/Node';
import { EditBox } from '../../../engine/widgets/EditBox';
import type { ChatType } from '../../../names/society/chat';
import { sendable } from '../../../net/frame/argumentText';
import type { SocializeHost } from '../SocializePage';

/** The target of a message that is for a whole channel. */
const EVERYBODY = '0';

/** Sends what stands in the field of an input area. A refusal leaves it there. */
export function sendTyped(host: SocializeHost, input: Node, chatType: ChatType, target = EVERYBODY): void {
  const box = input.find('editor_box')!.get(EditBox)!;
  host.ctrl.sendMsg(sendable(box.text), chatType, target, () => {
    box.text = '';
  });
}
