import { Tool } from '../core/util/Tool';
import { modelSlots } from '../model/modelSlots';
import './console/ConsoleView';
import './messages/ConfirmSp';
import './messages/DialogView';
import './messages/NoticeView';
import './messages/ToastView';
import './modal/LoadingIndicator';
import './modal/LoadingView';
import './modal/LoadModalView';
import './modal/ModalScreenView';
import './modal/ModalView';
import { clickRole, delFriend } from './tips/people';
import { TipManager } from './tips/TipManager';

modelSlots.showWindow = (...question) => TipManager.Instance.showWindow(...question);
Object.assign(Tool, { clickRole, delFriend });
