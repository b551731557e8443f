import { expect, test } from "vitest";
import { addHandler, pressBackKey, setFallback } from "./handlers";

test("calls the newest handler first, stops at the first that handles the press, and calls the fallback last", () => {
  const called: string[] = [];
  const handler = (name: string, isHandled: boolean) => () => {
    called.push(name);
    return isHandled;
  };
  const press = () => [pressBackKey(), ...called.splice(0)];

  const policy = handler("policy", false);
  const removeOlder = addHandler(policy);
  addHandler(handler("screen", false));
  const removeSheet = addHandler(handler("sheet", true));
  expect(press()).toEqual([true, "sheet"]);

  removeSheet();
  expect(press()).toEqual([false, "screen", "policy"]);

  const removeNavigator = setFallback(handler("navigator", true));
  expect(press()).toEqual([true, "screen", "policy", "navigator"]);

  removeOlder();
  addHandler(policy);
  expect(press()).toEqual([true, "policy", "screen", "navigator"]);

  removeNavigator();
  expect(press()).toEqual([false, "policy", "screen"]);
});
