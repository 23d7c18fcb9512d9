import { useSelector } from 'react-redux';
import { getFormattedToday } from './calendar';

/**
 * The day in Paris. It changes at the latest when the app returns to the foreground, since every
 * selector runs again then; another value that depends on the time is read in the same way.
 */
export const useToday = () => useSelector(getFormattedToday);
