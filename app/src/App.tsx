import { Text } from 'react-native';

export const App = () => <Text role="heading">{'ZENTA Next'}</Text>;
