// The least that an Expo app can be: what our start is measured against.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text role="heading">{'One line'}</Text>);
