import './ChannelServer';
