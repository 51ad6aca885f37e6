import './bots';
import './joining';
import './officers';
import './rentals';
import './shown';
import './tasks';
