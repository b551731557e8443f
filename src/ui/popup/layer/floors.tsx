import {
  Children,
  createContext,
  type PropsWithChildren,
  useContext,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from "react";
import { Platform, View } from "react-native";

/** A layer that covers all floors below its own, and the layers of its own floor that came before it. */
interface Cover {
  floor: number;
}

function createCovers() {
  const listeners = new Set<() => void>();
  let covers: readonly Cover[] = [];
  let top: Cover | undefined;

  function change(next: readonly Cover[]) {
    covers = next;
    top = covers.reduce<Cover | undefined>(
      (last, cover) => (last && last.floor > cover.floor ? last : cover),
      undefined,
    );
    for (const listener of listeners) listener();
  }

  return {
    add: (cover: Cover) => change([...covers, cover]),
    remove: (cover: Cover) => change(covers.filter((other) => other !== cover)),
    getTop: () => top,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const FloorContext = createContext({ covers: createCovers(), floor: 0 });

/** Its children lie on each other in their order, the last one on top. */
export function Floors({ children }: PropsWithChildren) {
  const [covers] = useState(createCovers);
  return Children.map(children, (child, floor) => <FloorContext value={{ covers, floor }}>{child}</FloorContext>);
}

/**
 * A phone draws no native view for a plain `View` until that is hidden, and would then take out and put back all views
 * in it: fields would lose the keyboard.
 */
const readable = { collapsable: false };
/** Keeps a screen reader, and a browser's keyboard, out of a view. */
const hidden = { ...readable, ...(Platform.OS === "web" ? { inert: true } : { "aria-hidden": true }) };

/** A floor that never covers another: what lies on it cannot be read while a layer covers it. */
export function GroundFloor({ children }: PropsWithChildren) {
  const { covers, floor } = useContext(FloorContext);
  const isCovered = useSyncExternalStore(covers.subscribe, () => (covers.getTop()?.floor ?? floor) > floor);
  return (
    <View style={{ flex: 1 }} {...(isCovered ? hidden : readable)}>
      {children}
    </View>
  );
}

/** Covers what lies below the calling layer for as long as that is mounted. Gives what hides the layer once it is covered itself. */
export function useCover(): object {
  const { covers, floor } = useContext(FloorContext);
  const [cover] = useState<Cover>({ floor });
  useLayoutEffect(() => {
    covers.add(cover);
    return () => covers.remove(cover);
  }, [covers, cover]);
  const isCovered = useSyncExternalStore(covers.subscribe, () => (covers.getTop() ?? cover) !== cover);
  return isCovered ? hidden : readable;
}
