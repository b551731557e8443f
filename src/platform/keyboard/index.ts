import { createElement } from "react";
import {
  AndroidSoftInputModes,
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider as NativeProvider,
  KeyboardAwareScrollView as NativeScrollView,
} from "react-native-keyboard-controller";
import type { Keyboard, KeyboardMoment } from "./types";

const eventNames = {
  willShow: "keyboardWillShow",
  didShow: "keyboardDidShow",
  willHide: "keyboardWillHide",
  didHide: "keyboardDidHide",
} as const satisfies Record<KeyboardMoment, string>;

const scrollDefaults = {
  bottomOffset: 60,
  disableScrollOnKeyboardHide: true,
  keyboardDismissMode: "on-drag",
  keyboardShouldPersistTaps: "handled",
} as const;

const keyboard: Keyboard = {
  KeyboardProvider: NativeProvider,
  KeyboardAwareScrollView: (props) => createElement<object>(NativeScrollView, { ...scrollDefaults, ...props }),
  onKeyboard(moment, handler) {
    const subscription = KeyboardEvents.addListener(eventNames[moment], ({ height }) => handler(height));
    return () => subscription.remove();
  },
  hideKeyboard: () => void KeyboardController.dismiss(),
  setWindowPanning(isPanning) {
    if (isPanning) KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_PAN);
    else KeyboardController.setDefaultMode();
  },
};

export const { KeyboardProvider, KeyboardAwareScrollView, onKeyboard, hideKeyboard, setWindowPanning } = keyboard;
