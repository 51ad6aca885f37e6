import { registerComponent } from '../../engine/scene/registry';
import { ChatList } from './ChatList';

/** A chat list that opens at its first entry. */
export class ListView2 extends ChatList {
  protected readonly opensAtEnd = false;
}

registerComponent('ListView2', ListView2);
