// Importing this registers every component of the engine, so that prefabs can name them.
import './audio/AudioSource';
import './draw/Camera';
import './draw/Graphics';
import './draw/Mask';
import './draw/richtext/RichText';
import './draw/sprite/Sprite';
import './draw/text/Label';
import './motion/clip/ClipPlayer';
import './motion/skeleton/Skeleton';
import './physics/Box';
import './widgets';
