import './ButtonLong';
import './EditBoxPlatformCheckCompt';
import './FloatItem';
import './LabelOutlinePlatformCompt';
import './UIClickDetector';
