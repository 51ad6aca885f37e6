import './collectibles';
import './handbook';
