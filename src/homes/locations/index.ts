export * from './dashboard';
export * from './loading';
export * from './rooms';
export * from './selection';
export { defaultWidgets, initializeWidgets, WidgetType } from './widgets';
