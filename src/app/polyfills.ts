/** Hermes has no `crypto.getRandomValues`. Expo's runtime already provides `URL`. */
import "react-native-get-random-values";
