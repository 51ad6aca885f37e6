import './LabelCustom';
import './LabelLanguageCompt';
import './LanguageLabel';
