import './MergaServerList';
import './OverLord';
import './SeasonResults';
