import './BxCpPopActivityCompt';
import './ButtonRack';
import './TopAroundView';
