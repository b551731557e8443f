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

/** A short text that the server sends as HTML, in the app's typefaces and never scaled. */
export const VESKRenderHTML = memo(function VESKRenderHTML({ defaultTextProps, ...props }: SnippetProps) {
  return (
    <RenderHTML
      systemFonts={systemFonts}
      {...props}
      defaultTextProps={{ ...defaultTextProps, allowFontScaling: false }}
    />
  );
});
