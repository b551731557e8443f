import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { HeaderCommon, type HeaderCommonProps } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";

/** What is given of the common header's properties holds over the pickers' own icons and actions. */
interface VeskCommonHeaderProps extends HeaderCommonProps {
  /** With it, the title carries an arrow and opens or closes the list of albums. */
  titleAction?: () => void;
  isAlbumListOpen?: boolean;
  /** With it, a cross stands in the place of the back arrow. */
  onClose?: () => void;
  /** The word at the right. */
  action?: { label: string; isEnabled: boolean; onPress: () => void };
}

/** The bar of the photo pickers. */
export const VeskCommonHeader = memo(function VeskCommonHeader(props: VeskCommonHeaderProps) {
  const { title, titleAction, isAlbumListOpen = false, onClose, action, ...header } = props;
  const Arrow = isAlbumListOpen ? BtnArrowDropdownUpBlack : BtnArrowDropdownDownBlack;

  return (
    <HeaderCommon
      borderNone
      title={title}
      titleAction={titleAction}
      titleIcon={
        titleAction && (
          <View style={styles.arrow}>
            <Arrow />
          </View>
        )
      }
      {...(onClose && { leftIcon: <BtnTopbarCloseBlack />, leftLabel: "닫기", leftAction: onClose })}
      rightIcon={action && <HeaderTextButton {...action} />}
      {...header}
    />
  );
});

const styles = StyleSheet.create({ arrow: { marginLeft: 6 } });
