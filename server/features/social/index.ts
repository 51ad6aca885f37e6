import './botTalk';
import './chat';
import './mail';
