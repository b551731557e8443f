import { useReactiveVar } from "@apollo/client/react";
import { useAtomValue } from "jotai";
import { StyleSheet, Text, View } from "react-native";
import { getInviteOffer } from "@/features/myPage/profile/getInviteOffer";
import { TOOLTIP_BACKGROUND, VeskTooltip } from "@/features/myPage/profile/VeskTooltip";
import { useCanEnterCode } from "@/features/points/codes/useCanEnterCode";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { serverlessServiceControllerAtom } from "@/state/remoteSwitches/serviceController";
import { inviteTooltipVar } from "@/state/user/myPage";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { PressArea } from "@/ui/press/PressArea";

/** Opens the invitation campaign. Shown only for new accounts. */
export function InviteButton({ createdAt }: { createdAt: number }) {
  const { routeDeepLink } = useDeepLinkHandle();
  const { inviteCodeController: switches } = useAtomValue(serverlessServiceControllerAtom);
  const canEnterCode = useCanEnterCode();
  const isTooltipWanted = useReactiveVar(inviteTooltipVar);

  const offer = getInviteOffer(switches ?? {}, Date.now() - createdAt, canEnterCode);
  if (offer === "nothing" || !switches?.veskTapButtonText) return null;
  return (
    <View style={styles.row}>
      <PressArea reach={8} style={styles.button} onPress={() => routeDeepLink(switches.veskTapButtonDeepLink)}>
        <Text style={styles.label}>{switches.veskTapButtonText}</Text>
      </PressArea>
      {offer === "buttonAndTooltip" && isTooltipWanted && (
        <VeskTooltip
          direction="left"
          text={<Text style={styles.hint}>받은 초대 코드 등록</Text>}
          arrowStyle={styles.arrow}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4, marginTop: 8 },
  button: {
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.gray.gray400,
  },
  label: { ...fonts.body.m12, color: colors.gray.gray900 },
  arrow: { borderRightColor: TOOLTIP_BACKGROUND },
  hint: { ...fonts.body.m11, paddingVertical: 5, paddingHorizontal: 8, color: colors.white },
});
