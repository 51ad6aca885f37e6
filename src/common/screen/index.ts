import './RulesDialog';
