import { expect, test } from "vitest";
import { addHandler, pressBackKey, setFallback } from "./handlers";

test("asks the newest first, stops at the first that uses the press, and turns to the navigator last", () => {
  const asked: string[] = [];
  const handler = (name: string, isUsed: boolean) => () => {
    asked.push(name);
    return isUsed;
  };
  const press = () => [pressBackKey(), ...asked.splice(0)];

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
