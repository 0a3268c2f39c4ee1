export * from './activities';
export * from './commands';
export * from './reading';
export * from './state';
