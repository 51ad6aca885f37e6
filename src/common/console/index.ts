import './ConsoleView';
