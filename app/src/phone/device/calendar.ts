import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { Calendar, CalendarEvent } from './calendar.types';

// Android and later versions of iOS show their dialog without a permission.
const needsPermission = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

const PREVIOUS_DIALOG_IS_OPEN = 'ERR_EVENT_DIALOG_IN_PROGRESS';
const RETRY_MS = 100;

/** iOS reports a dialog as closed while it still slides away, and opens no other until it is gone. */
async function openDialog(event: CalendarEvent, retries = 20): Promise<void> {
  try {
    // In a task of its own, Android's dialog would count as closed as soon as it opens.
    await createEventInCalendarAsync(event, { startNewActivityTask: false });
  } catch (error) {
    if (retries === 0 || (error as { code?: string }).code !== PREVIOUS_DIALOG_IS_OPEN) throw error;
    await new Promise(resolve => setTimeout(resolve, RETRY_MS));
    await openDialog(event, retries - 1);
  }
}

export const calendar: Calendar = {
  async createEvent(event) {
    if (needsPermission) await requestCalendarPermissionsAsync();
    await openDialog(event);
  },
};
