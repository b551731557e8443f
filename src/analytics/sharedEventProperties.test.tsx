// @vitest-environment jsdom
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act } from "react";
import { expect, test } from "vitest";
import { EnumBrazeEventIds } from "@/analytics/events";
import type { EventProperties } from "@/analytics/logEvent";
import { sharedEventPropertiesData, useUpdateSharedBrazeData } from "@/analytics/sharedEventProperties";
import { renderScreen } from "@/platform/renderScreen.fixture";

const Stack = createNativeStackNavigator<{ Order: Partial<EventProperties> }>();
const app = createNavigationContainerRef();

function Order({ route }: { route: { params: Partial<EventProperties> } }) {
  useUpdateSharedBrazeData({ event_id: EnumBrazeEventIds.None, ...route.params });
  return null;
}

test("the page in front adds its known properties to later events, also after the user has returned to it", () => {
  sharedEventPropertiesData({ event_id: EnumBrazeEventIds.StartSession, designer: "old" });
  renderScreen(() => (
    <NavigationContainer ref={app}>
      <Stack.Navigator>
        <Stack.Screen name="Order" component={Order} initialParams={{ item_id: "bag", designer: undefined }} />
      </Stack.Navigator>
    </NavigationContainer>
  ));
  expect(sharedEventPropertiesData()).toMatchObject({ item_id: "bag", designer: "old" });
  act(() => app.dispatch(StackActions.push("Order", { item_id: "coat", designer: null })));
  expect(sharedEventPropertiesData()).toMatchObject({ item_id: "coat", designer: "old" });
  act(() => app.goBack());
  expect(sharedEventPropertiesData()).toMatchObject({ item_id: "bag", designer: "old" });
});
