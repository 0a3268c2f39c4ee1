export * from './area';
export * from './groups';
export * from './rules';
export * from './ruleTypes';
export * from './scenes';
