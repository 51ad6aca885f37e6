import './Collection';
import './MorenActivity';
import './SevenRush';
import './Sign';
import './Supply';
import './TimedChallenge';
