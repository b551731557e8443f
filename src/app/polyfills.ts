/** The script runtime of phones draws no random values of its own; addresses it parses since Expo's runtime is loaded. */
import "react-native-get-random-values";
