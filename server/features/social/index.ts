import './botTalk';
import './chat';
import './chatGroups';
import './mail';
