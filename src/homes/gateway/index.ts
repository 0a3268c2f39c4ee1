export * from './events';
export * from './logs';
export * from './network';
