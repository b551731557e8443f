import { Image } from "expo-image";
import { memo, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { convertImageURL } from "@/features/photos/viewer/convertImageURL";
import { PhotoPager, Watermark } from "@/features/photos/viewer/PhotoPager";
import { ZoomablePhoto } from "@/features/photos/viewer/ZoomablePhoto";
import { useRouteParam } from "@/routes/useRouteParam";
import { colors } from "@/tokens/colors";
import { Spinner } from "@/ui/loading/Spinner";

/** The photographs of a draft, one at a time, under the navigator's own header. */
export function ScreenImageGallery() {
  const { uris, initialPage = 0, nickname } = useRouteParam("ScreenImageGallery");
  const [isZoomed, setIsZoomed] = useState(false);

  return (
    <SafeAreaView edges={["bottom", "left", "right"]} style={styles.screen}>
      <PhotoPager
        addresses={uris}
        initialPage={initialPage}
        loops={false}
        isZoomed={isZoomed}
        renderPage={(address) => (address ? <Page key={address} address={address} onZoomed={setIsZoomed} /> : null)}
      >
        <Watermark nickname={nickname} />
      </PhotoPager>
    </SafeAreaView>
  );
}

const Page = memo(function Page({ address, onZoomed }: { address: string; onZoomed: (isZoomed: boolean) => void }) {
  const [source, setSource] = useState(() => convertImageURL(address));
  const [isLoading, setIsLoading] = useState(true);
  const events = {
    onLoad: () => setIsLoading(false),
    // The resizer may not know a picture yet that has only just been stored.
    onError: () => (source === address ? setIsLoading(false) : setSource(address)),
  };

  return (
    <View style={styles.page}>
      {/\.png$/i.test(address) ? (
        <Image source={source} contentFit="contain" style={styles.cutOut} {...events} />
      ) : (
        <ZoomablePhoto address={source} onZoomed={onZoomed} {...events} />
      )}
      {isLoading && <Spinner />}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  page: { flex: 1, justifyContent: "center" },
  /** A thumbnail whose background was removed. */
  cutOut: { alignSelf: "center", width: 200, height: 200, backgroundColor: colors.gray.gray200 },
});
