import './LoadingIndicator';
import './LoadingView';
import './LoadModalView';
import './ModalScreenView';
import './ModalView';
