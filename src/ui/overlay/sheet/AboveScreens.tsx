import { makeVar } from "@apollo/client/cache";
import { useReactiveVar } from "@apollo/client/react";
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import { Fragment, type PropsWithChildren, type ReactNode, useContext, useLayoutEffect, useState } from "react";
import { PageContext, useRunInPage } from "@/state/pageVar";
import { identityKey } from "@/ui/overlay/layer/identityKey";

const layers = makeVar<ReadonlyMap<object, ReactNode>>(new Map());

/** Renders its children above all screens and the tab bar, but with the navigation and the page of the calling screen. */
export function AboveScreens({ children }: PropsWithChildren) {
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const runInPage = useRunInPage();
  const [id] = useState(() => ({}));

  useLayoutEffect(() => {
    const layer = (
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <PageContext value={runInPage}>{children}</PageContext>
        </NavigationRouteContext>
      </NavigationContext>
    );
    layers(new Map(layers()).set(id, layer));
  }, [id, navigation, route, runInPage, children]);

  useLayoutEffect(() => {
    return () => {
      const others = new Map(layers());
      others.delete(id);
      layers(others);
    };
  }, [id]);

  return null;
}

/** Renders the children of all `AboveScreens` components. */
export function AboveScreensHost() {
  return [...useReactiveVar(layers)].map(([id, layer]) => <Fragment key={identityKey(id)}>{layer}</Fragment>);
}
