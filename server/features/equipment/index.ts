import './breaks';
import './draws';
import './forge';
import './wearing';
