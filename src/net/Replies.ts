import type { ActionRecord } from './actions/ActionRecord';
import type { Actions } from './actions/Actions';
import type { ArgumentValue } from './frame/argumentText';

/**
 * The data of each command's reply and of each push. Client and server are both checked against it. A feature adds its
 * own beside its records: `declare module '…/net/Replies' { interface Replies { 'bag@getInfo': BagInfo } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the features
export interface Replies {}

/** What "activity@getInfo" answers, by the id of the activity. Filled in the same way. */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the activities
export interface ActivityInfos {}

/** A shared record, of which the servers of one reply need not send these fields. */
export type Lacking<Data, Fields extends keyof Data> = Omit<Data, Fields> & Partial<Pick<Data, Fields>>;

type KnownAction = (typeof Actions)[keyof typeof Actions];

/** A few commands travel with a blank at their end, which the server drops. */
type Trimmed<Text extends string> = Text extends `${infer Start} ` ? Start : Text;

type KeysIn<Template extends string> = Template extends `${infer Key}={}${infer Rest}`
  ? Trimmed<Key extends `&${infer Name}` ? Name : Key> | KeysIn<Rest>
  : never;

type Templates = { [Action in KnownAction as Trimmed<Action['command']>]: Action['args'] };

/** Every command and push of the table. */
export type Command = keyof Templates;

/** The names of a command's arguments. */
export type KeyOf<C extends Command> = KeysIn<Templates[C]>;

/** One value for each placeholder of a template. */
export type ValuesFor<Template extends string> = string extends Template
  ? ArgumentValue[]
  : Template extends `${string}{}${infer Rest}`
    ? [ArgumentValue, ...ValuesFor<Rest>]
    : [];

/** The data that comes under a command, or `Otherwise` where nobody has declared it. */
export type DataOf<C extends string, Otherwise = unknown> = C extends keyof Replies
  ? Replies[C]
  : C extends `${infer Start} `
    ? DataOf<Start, Otherwise>
    : Otherwise;

/** The data that answers a request with these values. */
export type AnswerTo<
  Action extends ActionRecord,
  Values extends unknown[],
> = Action['command'] extends 'activity@getInfo'
  ? Values[0] extends keyof ActivityInfos
    ? ActivityInfos[Values[0]]
    : DataOf<'activity@getInfo'>
  : DataOf<Action['command']>;

/** Any action whose reply is a `Data`: what a shape asks for in its settings. */
export type ActionAnswering<Data> = ActionRecord<
  { [C in keyof Replies]: Replies[C] extends Data ? C : never }[keyof Replies]
>;
