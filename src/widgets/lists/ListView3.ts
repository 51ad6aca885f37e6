import { registerComponent } from '../../engine/scene/registry';
import { ChatList } from './ChatList';

/** A chat list that opens at its last entry, the newest. */
export class ListView3 extends ChatList {
  protected readonly opensAtEnd = true;
}

registerComponent('ListView3', ListView3);
