import './Ambilight';
import './EffectDelayRelease';
import './EffectFinishedRelease';
import './FlashSpine';
import './FlashSprite';
import './SpineFinishedRelease';
