import './SDKShareCompt';
import './ScreenshotCompt';
