import './ConsoleView';
import './FrameStats';
