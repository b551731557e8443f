import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { BtnHeaderBackBlack } from "@/assets/icons/header";
import type { FontStyle } from "@/tokens/fonts";
import { Container, LeftIconWrapper, RightIconWrapper, TitleText } from "@/ui/header/blocks";
import { useGoBack } from "@/ui/header/useGoBack";
import { PressArea } from "@/ui/press/PressArea";

export interface HeaderCommonProps {
  title?: string;
  /** Shown after the title. */
  titleIcon?: ReactNode;
  titleAction?: () => void;
  leftIcon?: ReactNode;
  /** Replaces the default action, which is to go back. */
  leftAction?: () => void;
  /** The accessibility label of the left button if it does not go back. */
  leftLabel?: string;
  rightIcon?: ReactNode;
  rightAction?: () => void;
  rightLabel?: string;
  backIconNone?: boolean;
  borderNone?: boolean;
  absolute?: boolean;
  bgColor?: string;
  font?: Partial<FontStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  titleViewStyle?: StyleProp<ViewStyle>;
}

/** The header of most screens. */
export function HeaderCommon(props: HeaderCommonProps) {
  const goBack = useGoBack();

  return (
    <Container
      borderNone={props.borderNone}
      bgColor={props.bgColor}
      absolute={props.absolute}
      style={props.containerStyle}
    >
      {!props.backIconNone && (
        <LeftIconWrapper
          kind={props.leftLabel ? undefined : "back"}
          label={props.leftLabel ?? "뒤로 가기"}
          reach={{ top: 8, right: 20, bottom: 8, left: 8 }}
          onPress={props.leftAction ?? goBack}
        >
          {props.leftIcon ?? <BtnHeaderBackBlack />}
        </LeftIconWrapper>
      )}
      <Title {...props} />
      {props.rightIcon && (
        <RightIconWrapper
          // Without `rightAction`, the icon handles presses itself.
          role={props.rightAction ? "button" : "none"}
          tabIndex={props.rightAction ? 0 : -1}
          label={props.rightLabel}
          reach={{ top: 8, right: 8, left: 20 }}
          onPress={props.rightAction}
        >
          {props.rightIcon}
        </RightIconWrapper>
      )}
    </Container>
  );
}

function Title({ title, titleIcon, titleAction, titleViewStyle, font }: HeaderCommonProps) {
  const style = [styles.title, titleViewStyle];
  const content = (
    <>
      {title ? <TitleText font={font}>{title}</TitleText> : null}
      {titleIcon}
    </>
  );
  if (!titleAction) return <View style={style}>{content}</View>;
  return (
    <PressArea style={style} reach={12} onPress={titleAction}>
      {content}
    </PressArea>
  );
}

const styles = StyleSheet.create({ title: { flexDirection: "row", alignItems: "center" } });
