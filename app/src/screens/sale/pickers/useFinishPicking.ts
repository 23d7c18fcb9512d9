import { useNavigation } from '@react-navigation/native';

/** Returns the function that reports a picker's choice, closes the picker and gives the focus back. */
export function useFinishPicking(handleReturn?: () => void) {
  const navigation = useNavigation();

  return (reportChoice: () => void) => {
    // A second press, while the picker is closing, would report a second choice.
    if (!navigation.isFocused()) return;
    reportChoice();
    navigation.goBack();
    handleReturn?.();
  };
}
