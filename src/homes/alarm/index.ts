export * from './activities';
export * from './commands';
export * from './state';
