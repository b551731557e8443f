import ts from "typescript";
import { expect, test } from "vitest";
import { findLateUses } from "./lib/pageVars.mjs";

const FILE = "/checkout.ts";
const declarations = `
  declare function makePageVar(initial: number): { (next?: number): number; begin(): void };
  declare const request: Promise<number>, isOpen: boolean;
  const pointsVar = makePageVar(0);
  const resetPoints = () => pointsVar(0);
  const runInPage = keepPage();`;

function findIn(code: string) {
  const host = ts.createCompilerHost({});
  host.getSourceFile = (name, version) =>
    name === FILE ? ts.createSourceFile(name, declarations + code, version, true) : undefined;
  return findLateUses(ts.createProgram([FILE], { noLib: true }, host), [FILE]).map((use) => use.getText());
}

test.each([
  ["a handler", "function press() { pointsVar(1); resetPoints(); }", []],
  ["after await", "async function load() { pointsVar(await request); }", ["pointsVar(await request)"]],
  ["after await, through a function", "async function load() { await request; resetPoints(); }", ["resetPoints()"]],
  ["after await, for its own page", "async function load() { await request; runInPage(resetPoints); }", []],
  [
    "after await in the work of a page",
    "const load = () => runInPage(async () => { resetPoints(); await request; pointsVar.begin(); });",
    ["pointsVar.begin()"],
  ],
  ["the callback of a promise", "const load = () => request.then(resetPoints);", ["resetPoints"]],
  ["an effect", "function useReset() { useEffect(() => { resetPoints(); }, []); }", ["resetPoints()"]],
  [
    "the clean-up of an effect",
    "function useReset() { useFocusEffect(useCallback(() => { resetPoints(); return () => pointsVar(0); }, [])); }",
    ["pointsVar(0)"],
  ],
  ["a component", "function Points() { return pointsVar(); }", ["pointsVar()"]],
  ["a handler of a component", "function Points() { return { onPress: () => pointsVar(1) }; }", []],
  [
    "a wrapped handler that an effect calls",
    "function usePoints() { const load = useCallback(() => resetPoints(), []); useEffect(load, [load]); }",
    ["load"],
  ],
])("finds what uses the page in front too late in %s", (_, code, expected) => {
  expect(findIn(code)).toEqual(expected);
});
