import './LianHuanGou';
import './LianHuanGouPreview';
import './SaiYaRen';
import './SaiYaRen2';
import './WordQiuWang';
import './chainPreviews';
import './chains';
