/*
 * Supplies the rows of the bottom sheets for editing, deleting and reporting items. Edit and
 * delete rows only pass a key such as "ItemEditPrice" to `answer`, so the work itself belongs to
 * whoever opened the sheet. The picture report is handled here instead: its row starts the request
 * and then calls `cancel`, so no answer is given.
 */
import { reportThumbnail } from "@/features/items/menus/reportThumbnail";
import { colors } from "@/tokens/colors";
import type { StackedSheetProps } from "@/ui/overlay/contents";
import { BottomSheetCTA, BottomSheetCTAList } from "@/ui/overlay/sheet/actions";

const { red800 } = colors.red;
const GAP = 10;

export function ItemEditMenu({ answer }: StackedSheetProps) {
  return (
    <BottomSheetCTAList>
      <ItemEditRows answer={answer} />
    </BottomSheetCTAList>
  );
}

/** For company members, who can also report a badly cut-out picture. */
export function ItemEditCompanyMemberSellerMenu({
  answer,
  cancel,
  item,
}: StackedSheetProps<"ItemEditCompanyMemberSeller">) {
  return (
    <BottomSheetCTAList>
      <ThumbnailReportRow itemId={item.value} cancel={cancel} />
      <ItemEditRows answer={answer} />
    </BottomSheetCTAList>
  );
}

export function ItemEditCompanyMemberBuyerMenu({ cancel, item }: StackedSheetProps<"ItemEditCompanyMemberBuyer">) {
  return (
    <BottomSheetCTAList>
      <ThumbnailReportRow itemId={item.value} cancel={cancel} />
    </BottomSheetCTAList>
  );
}

/** For items that can only be deleted: those that are neither on sale nor being bought. */
export function ItemDeleteMenu({ answer }: StackedSheetProps) {
  return (
    <BottomSheetCTAList>
      <BottomSheetCTA btnName="삭제하기" btnColor={red800} onPress={answer("ItemDelete")} />
    </BottomSheetCTAList>
  );
}

/**
 * The two rows give different answers, so code that opens this sheet has to handle both
 * "ItemsDelete" and "AllItemsDelete".
 */
export function ItemsDeleteMenu({ answer }: StackedSheetProps) {
  return (
    <BottomSheetCTAList>
      <BottomSheetCTA btnName="삭제하기" btnColor={red800} marginBottom={GAP} onPress={answer("ItemsDelete")} />
      <BottomSheetCTA btnName="모두 삭제하기" btnColor={red800} onPress={answer("AllItemsDelete")} />
    </BottomSheetCTAList>
  );
}

/**
 * `answer(key)` runs during rendering and must return the press handler; it must not act at once.
 */
function ItemEditRows({ answer }: Pick<StackedSheetProps, "answer">) {
  return (
    <>
      <BottomSheetCTA btnName="판매글 수정하기" marginBottom={GAP} onPress={answer("ItemEditPrice")} />
      <BottomSheetCTA btnName="거래완료로 변경하기" marginBottom={GAP} onPress={answer("ItemEditState")} />
      <BottomSheetCTA btnName="삭제하기" btnColor={red800} onPress={answer("ItemDelete")} />
    </>
  );
}

interface ThumbnailReportRowProps {
  itemId: string | undefined;
  cancel: () => void;
}

export function ThumbnailReportRow({ itemId, cancel }: ThumbnailReportRowProps) {
  const report = () => {
    // Without an ID no request is sent, but `cancel` still runs. The request is not awaited:
    // `reportThumbnail` catches its own failures and shows the result in a toast.
    if (itemId) void reportThumbnail(itemId);
    cancel();
  };
  return <BottomSheetCTA btnName="누끼 제보하기" marginBottom={GAP} onPress={report} />;
}
