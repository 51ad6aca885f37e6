import './advance';
import './cards';
import './hallOfFame';
import './skillVideos';
