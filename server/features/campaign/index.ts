import './chapters';
import './matches';
import './starCalls';
import './sweeps';
