// The smallest possible Expo app: the baseline for our startup time.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text role="heading">{'One line'}</Text>);
