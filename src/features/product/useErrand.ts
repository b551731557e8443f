import { useNavigation } from "@react-navigation/native";

/**
 * Begins something that moves on once the server has answered, and gives the question to ask then: has the person left
 * the page meanwhile? What waited for a sign-in may begin when the page is gone already, and goes on all the same.
 */
export function useErrand() {
  const navigation = useNavigation();

  return () => {
    const wasInFront = navigation.isFocused();
    return { isGivenUp: () => wasInFront && !navigation.isFocused() };
  };
}

export type Errand = ReturnType<ReturnType<typeof useErrand>>;
