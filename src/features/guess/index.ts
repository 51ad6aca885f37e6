export { Guess } from './Guess';
export { ShareGuess } from './ShareGuess';
