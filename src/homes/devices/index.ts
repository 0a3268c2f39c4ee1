export * from './alarmSettings';
export * from './area';
export * from './commands';
export * from './events';
export * from './sagas';
