import './matchmaking';
import './ranked';
