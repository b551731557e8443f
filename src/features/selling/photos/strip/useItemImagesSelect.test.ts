// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useItemImagesSelect } from "@/features/selling/photos/strip/useItemImagesSelect";
import { renderHook } from "@/platform/renderHook.fixture";
import { handleUpdateSellingItem } from "@/state/selling/draft";

vi.mock("@/routes/useRouteParam", () => ({ useRouteParam: () => ({ newItem: true }) }));
vi.mock("@/routes/useTypeCastedNavigate", () => ({ useTypeCastedNavigate: () => () => {} }));

test("typing does not re-render the photo strip, but a new thumbnail does", () => {
  handleUpdateSellingItem({ id: "IT1", status: "DRAFT", extraImages: [] });
  const renders = renderHook(useItemImagesSelect);
  const initialCount = renders.length;

  for (const typed of [{ price: 1 }, { subName: "블랙" }, { description: "보증서 있음" }]) {
    act(() => handleUpdateSellingItem(typed));
  }
  expect(renders).toHaveLength(initialCount);

  act(() => handleUpdateSellingItem({ thumbnailImage: { id: "IM1", url: "bag.png" } }));
  expect(renders).toHaveLength(initialCount + 1);
});
