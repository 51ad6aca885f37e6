import './SDKShareCompt';
