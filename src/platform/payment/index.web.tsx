/*
 * Shows the payment and the certification as a page in an iframe whose address carries the request
 * as JSON. The page's result comes back through `onPageResult` and goes to the callback once.
 * Until the frame has loaded, the loading element covers it.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { outsideServiceUrl } from "../operatorLink";
import { onPageResult } from "../servicePage";
import type { CertificationResult, PaymentPages, PaymentResult } from "./types";

interface ServicePageProps<Result> {
  path: string;
  title: string;
  data: object;
  loading: ReactElement;
  callback: (result: Result) => void;
}

function ServicePage<Result>({ path, title, data, loading, callback }: ServicePageProps<Result>) {
  const frame = useRef<HTMLIFrameElement>(null);
  // State keeps the first address, so a render with a new `data` object does not reload the frame
  // in the middle of a payment.
  const [address] = useState(() => outsideServiceUrl(path, { request: JSON.stringify(data) }));
  const [isLoaded, setLoaded] = useState(false);
  // Lets the effect, which runs only on mount, call the callback of the latest render.
  const handleResult = useEffectEvent(callback);

  useEffect(() => {
    if (!frame.current) return;
    const stopListening = onPageResult<Result>(frame.current, (result) => {
      // Stops before passing the result on, so that a repeated message cannot call the callback
      // twice.
      stopListening();
      handleResult(result);
    });
    return stopListening;
  }, []);

  return (
    <View style={styles.fill}>
      <iframe ref={frame} title={title} src={address} style={frameStyle} onLoad={() => setLoaded(true)} />
      {!isLoaded && <View style={styles.loading}>{loading}</View>}
    </View>
  );
}

const frameStyle = { flex: 1, border: 0 };
const styles = StyleSheet.create({
  fill: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});

const pages: PaymentPages = {
  // Drops `userCode`, which `ServicePage` does not take.
  Payment: ({ userCode: _, ...props }) => <ServicePage<PaymentResult> path="payment" title="결제" {...props} />,
  IdentityCertification: ({ userCode: _, ...props }) => (
    <ServicePage<CertificationResult> path="certification" title="본인인증" {...props} />
  ),
};

export const { Payment, IdentityCertification } = pages;
