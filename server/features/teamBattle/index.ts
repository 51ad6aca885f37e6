import './lobby';
import './room';
