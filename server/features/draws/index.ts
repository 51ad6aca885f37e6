import './events';
import './normal';
import './overlord';
import './wishes';
