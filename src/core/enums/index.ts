// The backend's enum values. They are sent exactly as written, odd spellings included.
export * from './access';
export * from './alarm';
export * from './automation';
export * from './devices';
export * from './gateway';
export * from './locations';
export * from './services';
export * from './socket';
export * from './users';
