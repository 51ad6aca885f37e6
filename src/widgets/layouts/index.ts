import './CenterLayout';
import './SortIndex';
