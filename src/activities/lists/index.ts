import './ActivityCloth';
import './ActivityCommonList';
import './ActivityList';
import './NoticeMonthCard';
