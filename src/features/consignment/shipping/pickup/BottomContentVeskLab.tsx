import { useReactiveVar } from "@apollo/client/react";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { ACCEPT_FIRST_PROPOSAL_AT } from "@/api/graphql/documents/consignment";
import { changeRequest, showFailure } from "@/features/consignment/service/requests";
import { updateOneOfRequestedItemList } from "@/features/consignment/service/useRequestedItems";
import { useReturnToHistory } from "@/features/consignment/service/useReturnToHistory";
import { requestedItemIdVar, requestedItemVeskmileVar } from "@/features/consignment/shipping/choices";
import { usePickupArea } from "@/features/consignment/shipping/pickup/pickupArea";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { usePageVar } from "@/state/pageVar";
import { userShippingAddressVar } from "@/state/user/session";
import { colors as designColors } from "@/tokens/designColors";
import { appFontStyle } from "@/tokens/designFonts";
import { RadioRow } from "@/ui/choice/RadioRow";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { useWatchScreen } from "@/ui/overlay/layer/useWatchScreen";
import { FixedBottomSheetCTA } from "@/ui/overlay/sheet/FixedBottomSheetCTA";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";
import { createSendLock } from "@/ui/timing/sendOnce";

interface ShippingMethod {
  title: string;
  desc: [emphasised: string, plain: string];
  label?: string;
}

const byParcel: ShippingMethod = {
  title: "착불 택배로 직접 발송",
  desc: ["베스크랩 입고 및 감정까지 3-5일 소요", "본인이 직접 택배 배송 필요"],
};

const byPickup: ShippingMethod = {
  title: "베스크마일 이용하기",
  desc: ["접수 후 1-2일 소요", "베스크랩에서 직접 방문 수거"],
  label: "서울/경기/인천 일부",
};

const sendLocked = createSendLock();

async function acceptFirstProposal(requestedItemId: string) {
  const answer = await changeRequest(ACCEPT_FIRST_PROPOSAL_AT, { requestedItemId });
  updateOneOfRequestedItemList(answer?.userAcceptFirstProposal);
}

/** Lets the seller select how to send the item of `requestedItemIdVar` to the inspection. */
export function BottomContentVeskLab({ close }: BottomModalProps) {
  const defaultAddress = useReactiveVar(userShippingAddressVar).find(({ isDefault }) => isDefault);
  const { isServed } = usePickupArea(defaultAddress?.address.postalCode);
  const methods = useReactiveVar(requestedItemVeskmileVar) ? [byParcel, byPickup] : [byParcel];
  const requestedItemId = usePageVar(requestedItemIdVar);
  const [chosen, setChosen] = useState(byParcel);
  const navigate = useTypeCastedNavigate();
  const returnToHistory = useReturnToHistory();
  const watchScreen = useWatchScreen();

  function confirm() {
    close()();
    if (chosen === byPickup) return navigate("ScreenVeskMile");
    returnToHistory();
    const acceptance = sendLocked(requestedItemId, () => acceptFirstProposal(requestedItemId));
    showSpinnerUntilDone(acceptance.catch(showFailure), watchScreen());
  }

  return (
    <View>
      <BottomSheetHeaderGeneral title="베스크랩 보내기" />
      <View style={styles.methods}>
        {isServed ? (
          <CardRadioButton data={methods} chosen={chosen} onSelect={setChosen} />
        ) : (
          <MethodText {...byParcel} />
        )}
      </View>
      <FixedBottomSheetCTA btnName="확인" borderRadius={2} onPress={confirm} />
    </View>
  );
}

function CardRadioButton({
  data,
  chosen,
  onSelect,
}: {
  data: ShippingMethod[];
  chosen: ShippingMethod;
  onSelect: (method: ShippingMethod) => void;
}) {
  return data.map((method) => (
    <RadioRow
      key={method.title}
      checked={method === chosen}
      style={[styles.card, method === chosen && styles.chosenCard]}
      onPress={() => onSelect(method)}
    >
      <MethodText {...method} />
    </RadioRow>
  ));
}

function MethodText({ title, label, desc: [emphasised, plain] }: ShippingMethod) {
  return (
    <View>
      <View style={styles.titleLine}>
        <Text style={styles.title}>{title}</Text>
        {label && <Text style={styles.label}>{label}</Text>}
      </View>
      <Text style={styles.emphasised}>{emphasised}</Text>
      <Text style={styles.plain}>{plain}</Text>
    </View>
  );
}

const { Gray, Red } = designColors;

const styles = StyleSheet.create({
  methods: { gap: 10, paddingHorizontal: 20, paddingBottom: 10 },
  card: { alignItems: "flex-start", gap: 10, padding: 16, borderWidth: 1, borderRadius: 2, borderColor: Gray[40] },
  chosenCard: { borderColor: Gray[90] },
  titleLine: { flexDirection: "row", alignItems: "center", gap: 6, marginBottom: 6 },
  title: { ...appFontStyle.Body["15_SemiBold"], color: Gray[90] },
  label: {
    ...appFontStyle.Caption["10_SemiBold"],
    paddingVertical: 2,
    paddingHorizontal: 5,
    color: Red[70],
    backgroundColor: Red[10],
  },
  emphasised: { ...appFontStyle.Body["13_SemiBold"], color: Gray[80] },
  plain: { ...appFontStyle.Body["13_Regular"], color: Gray[70] },
});
