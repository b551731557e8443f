import { lazy, Suspense } from "react";
import type { PaymentPages } from "./types";

const sdk = () => import("iamport-react-native");
const ServicePayment = lazy(async () => ({ default: (await sdk()).default.Payment }));
const ServiceCertification = lazy(async () => ({ default: (await sdk()).default.Certification }));

const pages: PaymentPages = {
  // Copies `data`, because the service's component writes its return address into it.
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
        // `success` is a string if the service returns the result in an address.
        callback={(result) => callback({ ...result, success: String(result.success) === "true" })}
      />
    </Suspense>
  ),
};

export const { Payment, IdentityCertification } = pages;
