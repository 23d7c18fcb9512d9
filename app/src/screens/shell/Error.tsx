export { ErrorModal as Error } from '../../components/modals/ErrorModal';
