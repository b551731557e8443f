import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { Fragment, type PropsWithChildren, type ReactNode, useContext, useLayoutEffect, useState } from "react";
import { identityKey } from "@/ui/popup/layer/identityKey";

const layers = makeVar<ReadonlyMap<object, ReactNode>>(new Map());

/** Draws its children over all screens and the tab bar, though they belong to the screen that holds them. */
export function InFront({ children }: PropsWithChildren) {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const [place] = useState(() => ({}));

  useLayoutEffect(() => {
    const layer = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
      </NavigationContext>
    );
    layers(new Map(layers()).set(place, layer));
  }, [place, navigation, route, children]);

  useLayoutEffect(() => {
    return () => {
      const others = new Map(layers());
      others.delete(place);
      layers(others);
    };
  }, [place]);

  return null;
}

/** Where it draws them. */
export function InFrontHost() {
  return [...useReactiveVar(layers)].map(([place, layer]) => <Fragment key={identityKey(place)}>{layer}</Fragment>);
}
