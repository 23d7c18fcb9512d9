export * from './calendar';
export * from './intl-context';
export { Message } from './Message';
export { useToday } from './useToday';
