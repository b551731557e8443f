import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { BtnTopbarCloseBlack } from "@/assets/icons/header";
import { HeaderCommon, type HeaderCommonProps } from "@/ui/header/HeaderCommon";
import { HeaderTextButton } from "@/ui/header/HeaderTextButton";

/** Given `HeaderCommonProps` override the icons and actions that this header sets itself. */
interface VeskCommonHeaderProps extends HeaderCommonProps {
  /** Opens or closes the list of albums. If given, the title shows an arrow. */
  titleAction?: () => void;
  isAlbumListOpen?: boolean;
  /** If given, a close icon replaces the back arrow. */
  onClose?: () => void;
  /** The text button on the right. */
  action?: { label: string; isEnabled: boolean; onPress: () => void };
}

/** The header of the photo pickers. */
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
