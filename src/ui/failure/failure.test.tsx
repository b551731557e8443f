// @vitest-environment jsdom
import { act, useState } from "react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { show, tapText } from "@/platform/drawn.fixture";
import { Sections } from "@/ui/failure/Sections";
import { selfContained } from "@/ui/failure/selfContained";

interface Entry {
  name: string;
  isBroken?: boolean;
}

function Name({ entry }: { entry: Entry }) {
  if (entry.isBroken) throw new Error(`${entry.name} cannot be drawn`);
  return <Text>{entry.name}</Text>;
}
const Row = selfContained(Name);

const [bag, shoes, watch] = [{ name: "가방" }, { name: "신발" }, { name: "시계", isBroken: true }];

let replaceAll = (_entries: Entry[]) => {};

/** Uses its cells again for other entries, as long lists do. */
function List() {
  const [entries, setEntries] = useState<Entry[]>([bag, watch, shoes]);
  replaceAll = setEntries;
  // biome-ignore lint/suspicious/noArrayIndexKey: see above
  return entries.map((entry, index) => <Row key={index} entry={entry} />);
}

beforeEach(() => {
  collectReports();
  vi.spyOn(console, "error").mockImplementation(() => {});
  document.body.replaceChildren();
});

test("a row that throws leaves the others, and its cell shows the next entry", () => {
  show(List);
  expect(document.body.textContent).toBe("가방신발");
  act(() => replaceAll([watch, bag, shoes]));
  expect(document.body.textContent).toBe("가방신발");
  act(() => replaceAll([shoes, bag]));
  expect(document.body.textContent).toBe("신발가방");
});

test("a section that throws says so in its place, and can be tried again", async () => {
  const entry = { ...watch };
  show(() => (
    <Sections>
      <Name entry={bag} />
      {false}
      <Name entry={entry} />
    </Sections>
  ));
  expect(document.body.textContent).toBe("가방내용을 불러오지 못했습니다.다시 시도");
  entry.isBroken = false;
  await tapText("다시 시도");
  expect(document.body.textContent).toBe("가방시계");
});
