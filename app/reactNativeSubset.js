// In a browser, two libraries get this in place of the whole of React Native (metro.config.js).
// To write `styled.Something`, name it here.
export {
  ActivityIndicator,
  Image,
  InteractionManager,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native';
