import { lazy, Suspense } from "react";
import type { PaymentPages } from "./types";

const sdk = () => import("iamport-react-native");
const ServicePayment = lazy(async () => ({ default: (await sdk()).default.Payment }));
const ServiceCertification = lazy(async () => ({ default: (await sdk()).default.Certification }));

const pages: PaymentPages = {
  // The service's component writes its own return address into the request it is given.
  Payment: ({ data, ...props }) => (
    <Suspense fallback={props.loading}>
      <ServicePayment {...props} data={{ ...data }} />
    </Suspense>
  ),
  IdentityCertification: ({ data, callback, ...props }) => (
    <Suspense fallback={props.loading}>
      <ServiceCertification
        {...props}
        data={{ ...data }}
        // Pages that return by their address answer in text.
        callback={(result) => callback({ ...result, success: String(result.success) === "true" })}
      />
    </Suspense>
  ),
};

export const { Payment, IdentityCertification } = pages;
