// @vitest-environment jsdom

import { CommonActions } from "@react-navigation/native";
import { expect, test, vi } from "vitest";
import { GET_MOMENT_POST_AND_COMMENTS_DATA } from "@/api/graphql/documents/posts";
import { startShop } from "@/api/graphql/shop.fixture";
import { useEditPost } from "@/features/community/options/useEditPost";
import { queryCommunity } from "@/features/community/service/requests";
import { renderHook } from "@/platform/renderHook.fixture";
import { StateProviders } from "@/state/providers.fixture";
import { PcPdMomentRegistrationItemModels } from "@/state/writing/postDraft";
import { momentImageVar } from "@/state/writing/reviewImages";
import { reviewPostVar } from "@/state/writing/reviewPost";

const BUYER = "UR0000000001";

const navigation = vi.hoisted(() => ({ dispatch: vi.fn(), getParent: vi.fn(), getState: vi.fn() }));
vi.mock("@react-navigation/native", async (original) => ({ ...(await original()), useNavigation: () => navigation }));

async function edit(postId: string, routeNames: string[]) {
  navigation.getState.mockReturnValue({ routeNames, routes: [] });
  const variables = { getPostArgs: { postId }, listCommentsArgs: { targetId: postId } };
  const post = (await queryCommunity(GET_MOMENT_POST_AND_COMMENTS_DATA, variables))?.getPost;
  if (!post) throw new Error(`The shop has no ${postId}`);
  await renderHook(useEditPost, StateProviders).at(-1)?.(post);
  return post;
}

test("a review's form gets the purchased item, and a later post does not keep the review's worn items", async () => {
  await startShop(BUYER);

  const review = await edit("PT0000000144", []);
  expect(navigation.dispatch).toHaveBeenLastCalledWith(CommonActions.navigate("ScreenReviewForm", { mode: "modify" }));
  expect(reviewPostVar()).toMatchObject({ postId: review.id, content: review.content, item: { id: review.itemId } });
  expect(PcPdMomentRegistrationItemModels()).toHaveLength(1);

  const plain = await edit("PT0000000030", ["ScreenMomentRegistration"]);
  expect(PcPdMomentRegistrationItemModels()).toEqual([]);
  expect(momentImageVar().selectedImages.map(({ serverUploadImage }) => serverUploadImage?.serverImageId)).toEqual(
    plain.images?.map(({ id }) => id),
  );
});

test.each([
  [["ScreenMomentRegistration"], "ScreenMomentRegistration"],
  [["ScreenProductDetail"], "StackForMoment"],
])("from a stack with the routes %j, a post's form opens through %s", async (routeNames, name) => {
  await startShop(BUYER);
  await edit("PT0000000142", routeNames);
  expect(navigation.dispatch.mock.lastCall?.[0].payload.name).toBe(name);
});
