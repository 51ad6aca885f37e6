import './Chongxing';
import './collections';
