import './floats';
import './hall';
import './shop';
import './street';
