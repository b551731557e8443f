import { type ComponentProps, memo } from "react";
import RenderHTML, { defaultSystemFonts } from "react-native-render-html";

type SnippetProps = ComponentProps<typeof RenderHTML>;

const systemFonts = [
  ...defaultSystemFonts,
  "Pretendard",
  "Pretendard-Regular",
  "Pretendard-Medium",
  "Pretendard-SemiBold",
  "Pretendard-Bold",
];

const plain = { fontFamily: "Pretendard-Regular" };
const strong = { fontFamily: "Pretendard-Bold", fontWeight: "normal" } as const;

/** A short text that the server sends as HTML, in the app's typefaces and never scaled. */
export const VESKRenderHTML = memo(function VESKRenderHTML({
  baseStyle,
  tagsStyles,
  defaultTextProps,
  ...props
}: SnippetProps) {
  return (
    <RenderHTML
      systemFonts={systemFonts}
      {...props}
      baseStyle={{ ...plain, ...baseStyle }}
      tagsStyles={{ b: strong, strong, ...tagsStyles }}
      defaultTextProps={{ ...defaultTextProps, allowFontScaling: false }}
    />
  );
});
