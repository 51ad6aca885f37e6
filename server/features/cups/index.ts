import './cup/entry';
import './cup/matches';
import './league/commands';
