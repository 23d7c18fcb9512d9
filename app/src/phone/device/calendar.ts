import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';
import type { Calendar } from './calendar.types';

// Android and later versions of iOS show their dialog without a permission.
const needsPermission = Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

export const calendar: Calendar = {
  async createEvent(event) {
    if (needsPermission) await requestCalendarPermissionsAsync();
    // In a task of its own, Android's dialog would count as closed as soon as it opens.
    await createEventInCalendarAsync(event, { startNewActivityTask: false });
  },
};
