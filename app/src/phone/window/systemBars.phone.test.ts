import { DeviceEventEmitter, Platform } from 'react-native';
import type { KeyboardChange } from './systemBars.types';
import { systemBars } from './systemBars';

it('reports that the keyboard opens, on Android too', () => {
  const changes: KeyboardChange[] = [];
  const stop = systemBars.onKeyboard(change => changes.push(change));

  if (Platform.OS === 'ios') DeviceEventEmitter.emit('keyboardWillShow');
  DeviceEventEmitter.emit('keyboardDidShow');
  stop();
  DeviceEventEmitter.emit('keyboardDidShow');

  expect(changes).toEqual(['willShow', 'shown']);
});
