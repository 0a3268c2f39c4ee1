export * from './alarms';
export * from './area';
export * from './rules';
export * from './selectors';
export * from './service';
