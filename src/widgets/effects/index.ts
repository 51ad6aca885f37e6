import './Ambilight';
import './EffectDelayRelease';
import './EffectFinishedRelease';
import './FlashSpine';
import './FlashSprite';
import './SpineFinishedRelease';
import './Effect2DFollow3D';
