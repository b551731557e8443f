// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { useCompleteImage, useReorderItemImages } from "@/features/photos/useItemImages";
import { renderHook } from "@/platform/renderHook.fixture";

test("resolves to the new order, and rejects if the server refuses", async () => {
  const [reorder] = renderHook(() => useReorderItemImages("bag"));
  const [complete] = renderHook(useCompleteImage);
  const server = vi.fn(async (_address: string, { body }: RequestInit) => {
    const { variables } = JSON.parse(String(body));
    if (!variables.reorderImages) return Response.json({ errors: [{ message: "이미 삭제된 사진입니다." }] });
    const { imageIds, targetId, targetType } = variables.reorderImages;
    const userReorderImages = imageIds.map((id: string) => ({ __typename: "ImageEntity", id }));
    return Response.json(targetId === "bag" && targetType === "ITEM" ? { data: { userReorderImages } } : {});
  });
  vi.stubGlobal("fetch", server);

  expect((await reorder?.(["back", "front"]))?.data?.userReorderImages).toMatchObject([
    { id: "back" },
    { id: "front" },
  ]);
  await expect(complete?.("gone")).rejects.toThrow("이미 삭제된 사진입니다.");
});
