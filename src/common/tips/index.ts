import { Tool } from '../../core/util/Tool';
import { modelSlots } from '../../model/modelSlots';
import { clickRole, delFriend } from './people';
import { TipManager } from './TipManager';

modelSlots.showWindow = (...question) => TipManager.Instance.showWindow(...question);
Object.assign(Tool, { clickRole, delFriend });
