import { useAtomValue } from "jotai";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/features/checkout/orderType/Button";
import { RadioButtonOrderType } from "@/features/checkout/orderType/RadioButtonOrderType";
import { useBottomContentOrderType } from "@/features/checkout/orderType/useBottomContentOrderType";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { serverlessBxEventDataAtom } from "@/state/remoteSwitches/eventData";
import type { BottomModalProps } from "@/ui/overlay/contents";
import { BottomSheetHeaderGeneral } from "@/ui/overlay/sheet/header";
import { ServerImage } from "@/ui/picture/ServerImage";
import { PressArea } from "@/ui/press/PressArea";

/** Lets the buyer choose the transaction type, and then opens the checkout. */
export function BottomContentOrderType(props: BottomModalProps) {
  const { options, chosen, setChosen, confirm, buttonText } = useBottomContentOrderType(props);
  const isInspectionOffered = options.some(({ value }) => value === "INSPECTION");

  return (
    <View>
      <BottomSheetHeaderGeneral title="택배거래" headerType="medium" />
      {isInspectionOffered && <InspectionEvent closeThen={props.closeThen} />}
      <RadioButtonOrderType data={options} selected={chosen} isSelect={setChosen} />
      <Button buttonText={buttonText} type="bottomSheet" link={confirm} />
    </View>
  );
}

function InspectionEvent({ closeThen }: Pick<BottomModalProps, "closeThen">) {
  const { bottomOrderTypeInspectionEvent } = useAtomValue(serverlessBxEventDataAtom);
  const { routeDeepLink } = useDeepLinkHandle();
  const [ratio, setRatio] = useState(4);
  const { uri, deepLink } = bottomOrderTypeInspectionEvent?.banners?.[0] ?? {};
  if (!uri || !deepLink) return null;
  return (
    <PressArea label="검수 거래 안내" style={styles.event} onPress={closeThen(() => routeDeepLink(deepLink))}>
      <ServerImage
        source={uri}
        contentFit="cover"
        style={{ width: "100%", aspectRatio: ratio }}
        onLoad={({ source }) => setRatio(source.width / source.height)}
      />
    </PressArea>
  );
}

const styles = StyleSheet.create({ event: { marginHorizontal: 20, marginBottom: 16 } });
