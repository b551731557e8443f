import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { convertImageURL } from "@/features/photos/viewer/convertImageURL";
import { PhotoPager, Watermark } from "@/features/photos/viewer/PhotoPager";
import { ZoomablePhoto } from "@/features/photos/viewer/ZoomablePhoto";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { Spinner } from "@/ui/loading/Spinner";
import { ServerImage } from "@/ui/picture/ServerImage";

/** Shows a draft's photos one at a time, under the navigator's header. */
export function ScreenImageGallery() {
  const { uris, initialPage = 0, nickname } = useRouteParam("ScreenImageGallery");
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <SafeAreaView edges={["bottom", "left", "right"]} style={styles.screen}>
      <PhotoPager
        uris={uris}
        initialPage={initialPage}
        loops={false}
        isZoomed={isZoomed}
        renderPage={(uri) => (uri ? <Page key={uri} uri={uri} onZoomed={setIsZoomed} /> : null)}
      >
        <Watermark nickname={nickname} />
      </PhotoPager>
    </SafeAreaView>
  );
}

const Page = memo(function Page({ uri, onZoomed }: { uri: string; onZoomed: (isZoomed: boolean) => void }) {
  const [source, setSource] = useState(() => convertImageURL(uri));
  const [isLoading, setIsLoading] = useState(true);
  const events = {
    onLoad: () => setIsLoading(false),
    // The image resizer may not have a new photo yet, so fall back to the original.
    onError: () => (source === uri ? setIsLoading(false) : setSource(uri)),
  };

  return (
    <View style={styles.page}>
      {/\.png$/i.test(uri) ? (
        <ServerImage source={source} contentFit="contain" style={styles.cutOut} {...events} />
      ) : (
        <ZoomablePhoto uri={source} onZoomed={onZoomed} {...events} />
      )}
      {isLoading && <Spinner />}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1, justifyContent: "center" },
  /** For a thumbnail without background. */
  cutOut: { alignSelf: "center", width: 200, height: 200, backgroundColor: colors.gray.gray200 },
});
