// @vitest-environment jsdom
import { act, useState } from "react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { renderScreen, tapText } from "@/platform/renderScreen.fixture";
import { Sections } from "@/ui/failure/Sections";
import { withErrorBoundary } from "@/ui/failure/withErrorBoundary";

interface Entry {
  name: string;
  isBroken?: boolean;
}

function Name({ entry }: { entry: Entry }) {
  if (entry.isBroken) throw new Error(`${entry.name} cannot be drawn`);
  return <Text>{entry.name}</Text>;
}
const Row = withErrorBoundary(Name);

const [bag, shoes, watch] = [{ name: "가방" }, { name: "신발" }, { name: "시계", isBroken: true }];

let replaceAll = (_entries: Entry[]) => {};

/** Reuses its cells for other entries, as long lists do. */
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

test("an error in one row does not affect the others, and its cell can show another entry", () => {
  renderScreen(List);
  expect(document.body.textContent).toBe("가방신발");
  act(() => replaceAll([watch, bag, shoes]));
  expect(document.body.textContent).toBe("가방신발");
  act(() => replaceAll([shoes, bag]));
  expect(document.body.textContent).toBe("신발가방");
});

test("a section that throws shows an error message with a working retry button", async () => {
  const entry = { ...watch };
  renderScreen(() => (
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
