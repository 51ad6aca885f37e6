import './ConfirmSp';
import './DialogView';
import './NoticeView';
import './ToastView';
