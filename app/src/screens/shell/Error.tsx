export { ErrorModal as Error } from '#app/components/modals/ErrorModal';
