import { expect, test } from "vitest";
import { addHandler, pressBackKey, setPolicy } from "./handlers";

test("calls the newest handler first, stops at the first that handles the press, and the policy before and after them", () => {
  const called: string[] = [];
  const handler = (name: string, isHandled: boolean) => () => {
    called.push(name);
    return isHandled;
  };
  const press = () => [pressBackKey(), ...called.splice(0)];

  addHandler(handler("screen", false));
  const removeSheet = addHandler(handler("sheet", true));
  expect(press()).toEqual([true, "sheet"]);

  const removePolicy = setPolicy({ before: handler("layers", false), after: handler("navigator", true) });
  expect(press()).toEqual([true, "layers", "sheet"]);
  removeSheet();
  expect(press()).toEqual([true, "layers", "screen", "navigator"]);

  removePolicy();
  expect(press()).toEqual([false, "screen"]);

  setPolicy({ before: handler("layers", true), after: handler("navigator", true) });
  expect(press()).toEqual([true, "layers"]);
});
