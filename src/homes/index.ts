// Public API of the homes slice: actions, selectors and types.
export * from './access';
export * from './alarm';
export * from './area';
export * from './automation';
export * from './cameras';
export * from './care';
export * from './devices';
export * from './gateway';
export * from './guests';
export * from './locations';
export type * from './records';
export * from './selectors';
export * from './services';
export * from './sharedActions';
export { armedStatuses, exitDelayOf, type HomesState, initialState, isArmed, pendingStatuses } from './state';
