import './selling';
import './signing';
