/*
 * Turns the collected analytics events into sliding banners. Each component subscribes to one
 * reactive variable; a press puts the event on the modal stack, and the end of the slide removes
 * it from the variable, which takes the banner away. Amplitude and AppsFlyer stack a banner for
 * each event, while Braze shows a single one.
 */
import { useReactiveVar } from "@apollo/client/react";
import { amplitudeDebug, appsFlyerDebugPropertiesVar, brazeDebugVar } from "@/analytics/debugHolders";
import { ItemView } from "@/assets/icons/things";
import { SlidingBanner } from "@/dev/overlays/SlidingBanner";
import { pushOntoModalStack } from "@/ui/overlay/modalStack/modalStack";

export function NotificationAmplitude() {
  // Hiding filters the current value of the variable, not the rendered list, so events that
  // arrived in the meantime are kept. The id as key lets the other banners continue their slide.
  return useReactiveVar(amplitudeDebug).map((entry, index) => (
    <SlidingBanner
      key={entry.id}
      index={index}
      title={`Amplitude [${entry.title}]`}
      icon={<ItemView />}
      onPress={() => pushOntoModalStack({ category: "Amplitude", value: entry })}
      onHidden={() => amplitudeDebug(amplitudeDebug().filter(({ id }) => id !== entry.id))}
    />
  ));
}

/** These events have no ids, so all banners restart when the list changes. */
export function NotificationAppsflyerDebug() {
  const entries = useReactiveVar(appsFlyerDebugPropertiesVar);
  // The length is part of the key: when a third event joins two, `0/2` becomes `0/3`, and the old
  // banners are mounted anew.
  const banners = entries.map((entry, index) => ({ entry, index, key: `${index}/${entries.length}` }));

  return banners.map(({ entry, index, key }) => (
    <SlidingBanner
      key={key}
      index={index}
      title={`Appsflyer [${entry.eventName}]`}
      icon="AF"
      onPress={() => pushOntoModalStack({ category: "AppsFlyerDebug", value: entry })}
      onHidden={() =>
        appsFlyerDebugPropertiesVar(
          appsFlyerDebugPropertiesVar().filter(({ eventName }) => eventName !== entry.eventName),
        )
      }
    />
  ));
}

/** Shows only the latest event. Hiding it removes the earlier ones too. */
export function NotificationBraze() {
  // The count serves as the key below, so a further event mounts a new banner with its full
  // visible time.
  const entries = useReactiveVar(brazeDebugVar);
  const entry = entries.at(-1);
  const hide = () => void brazeDebugVar([]);

  // `entry` belongs to this render, so it is still available after `hide` has emptied the
  // variable.
  function open() {
    hide();
    pushOntoModalStack({ category: "Braze", value: entry });
  }

  if (!entry) return null;
  return (
    <SlidingBanner
      key={entries.length}
      visibleMs={2000}
      title={`Braze [${entry.event_id}]`}
      icon="B"
      onPress={open}
      onHidden={hide}
    />
  );
}
