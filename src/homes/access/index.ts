export * from './accessPoints';
export * from './organization';
