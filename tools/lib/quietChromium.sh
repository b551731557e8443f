#!/bin/sh
# Starts $CHROMIUM without the pages of its address bar, which it would prepare for every window: they cost nearly as
# much as opening the app. The features join the test runner's own list, since a second list would replace it.
for argument; do
  shift
  case $argument in --disable-features=*) argument="$argument,WebUIOmniboxPopup,WebUIOmniboxAimPopup" ;; esac
  set -- "$@" "$argument"
done
exec "$CHROMIUM" "$@"
