import './coffee/commands';
import './stage/commands';
import './floats';
import './hall';
import './shop';
import './street';
