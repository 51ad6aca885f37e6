import './TopNavView';
import './TopResTip';
import './TopUIView';
