export { EmbattleExchangeMember } from './dialogs/EmbattleExchangeMember';
export { Embattle } from './Embattle';
