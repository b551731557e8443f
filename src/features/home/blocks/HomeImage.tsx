import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { ImageDto } from "@/api/protocol/records/image";
import { RatioImage } from "@/features/home/blocks/RatioImage";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { PressArea } from "@/ui/press/PressArea";

interface HomeImageProps {
  image?: ImageDto;
  deepLink?: string;
}

/** A full-width picture, with a link if there is one. */
export function HomeImage({ image, deepLink }: HomeImageProps) {
  const { width } = useWindowDimensions();
  const { routeDeepLink } = useDeepLinkHandle();
  if (!image) return null;

  const picture = <RatioImage image={image} width={width} />;
  return (
    <View style={styles.frame}>
      {deepLink ? (
        <PressArea role="link" label="자세히 보기" onPress={() => routeDeepLink(deepLink)}>
          {picture}
        </PressArea>
      ) : (
        picture
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { width: "100%", overflow: "hidden" } });
