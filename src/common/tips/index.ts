import { Tool } from '../../core/util/Tool';
import { modelSlots } from '../../model/modelSlots';
import { clickRole, delFriend } from './people';
import { TipManager } from './TipManager';

modelSlots.showWindow = (...question) => TipManager.Instance.showWindow(...question);
modelSlots.showAdAlert = (content, onOk) => TipManager.Instance.showAdAlertWindow(content, onOk);
modelSlots.closeWindow = () => TipManager.Instance.closeWindow();
Object.assign(Tool, { clickRole, delFriend });
