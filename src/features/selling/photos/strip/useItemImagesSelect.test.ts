// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useItemImagesSelect } from "@/features/selling/photos/strip/useItemImagesSelect";
import { showHook } from "@/platform/showHook.fixture";
import { handleUpdateSellingItem } from "@/state/selling/draft";

vi.mock("@/routes/useRouteParam", () => ({ useRouteParam: () => ({ newItem: true }) }));
vi.mock("@/routes/useTypeCastedNavigate", () => ({ useTypeCastedNavigate: () => () => {} }));

test("typing does not draw the strip again, while a new thumbnail does", () => {
  handleUpdateSellingItem({ id: "IT1", status: "DRAFT", extraImages: [] });
  const drawings = showHook(useItemImagesSelect);
  const atFirst = drawings.length;

  for (const typed of [{ price: 1 }, { subName: "블랙" }, { description: "보증서 있음" }]) {
    act(() => handleUpdateSellingItem(typed));
  }
  expect(drawings).toHaveLength(atFirst);

  act(() => handleUpdateSellingItem({ thumbnailImage: { id: "IM1", url: "bag.png" } }));
  expect(drawings).toHaveLength(atFirst + 1);
});
