/*
 * Describes what the app sends to the payment and certification pages and what it gets back. One
 * generic props interface ties each request type to its result type, so callers use the native and
 * the browser pages in the same way.
 */
import type { ComponentType, ReactElement } from "react";

export interface PaymentRequest {
  pg: string;
  pay_method: string;
  merchant_uid: string;
  amount: number;
  name: string;
  escrow: boolean;
  buyer_name: string;
  buyer_tel: string;
  buyer_email: string;
  buyer_addr?: string;
  buyer_postcode?: string;
  app_scheme?: string;
  appCard?: boolean;
  card?: { direct?: { code: string; quota: number } };
  display?: { card_quota: number[] };
  bypass?: Record<string, Record<string, string>>;
  naverPurchaserName?: string;
  naverProducts?: { categoryType: string; categoryId: string; uid: string; name: string; count: number }[];
}

/**
 * Reaches the callback unconverted, so the caller must handle each form of `imp_success`.
 */
export interface PaymentResult {
  /** "true" or "false", sometimes a boolean, and sometimes missing. */
  imp_success?: string | boolean;
  imp_uid?: string;
  merchant_uid?: string;
  error_msg?: string;
}

export interface CertificationRequest {
  merchant_uid: string;
  company: string;
  carrier: string;
  name: string;
  phone: string;
  min_age?: string;
  app_scheme?: string;
}

export interface CertificationResult {
  /**
   * The native page compares the value's text with "true", so a missing value arrives as false
   * there.
   */
  success?: boolean;
  imp_uid?: string;
  merchant_uid?: string;
  error_msg?: string;
}

interface ServicePageProps<Request, Result> {
  /** The shop's merchant code at the service. */
  userCode: string;
  /**
   * The native pages give the service a shallow copy: its writes to top-level fields do not reach
   * the caller's object, but nested objects are shared.
   */
  data: Request;
  /** Shown until the service's page has loaded. */
  loading: ReactElement;
  /** Called once. */
  callback: (result: Result) => void;
}

export type PaymentProps = ServicePageProps<PaymentRequest, PaymentResult>;
export type CertificationProps = ServicePageProps<CertificationRequest, CertificationResult>;

/** Both fill their parent view. */
export interface PaymentPages {
  Payment: ComponentType<PaymentProps>;
  IdentityCertification: ComponentType<CertificationProps>;
}
