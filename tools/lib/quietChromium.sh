#!/bin/sh
# Starts $CHROMIUM without the pages of its address bar. It would load them for every window, which takes nearly as long
# as opening the app. They are added to the test runner's own list, because a second list would replace the first.
for argument; do
  shift
  case $argument in --disable-features=*) argument="$argument,WebUIOmniboxPopup,WebUIOmniboxAimPopup" ;; esac
  set -- "$@" "$argument"
done
exec "$CHROMIUM" "$@"
