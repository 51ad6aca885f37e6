import './lanterns';
import './mayDay';
