// Importing this registers every component of the widgets, so that prefabs can name them.
import './effects';
import './joystick/Joystick';
import './labels';
import './layouts';
import './lists';
import './movers';
import './tables';
