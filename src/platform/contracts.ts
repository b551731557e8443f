import type * as analytics from "./analytics/index";
import type * as analyticsWeb from "./analytics/index.web";
import type { Analytics } from "./analytics/types";
import type * as apple from "./apple/index";
import type * as appleWeb from "./apple/index.web";
import type { Apple } from "./apple/types";
import type * as attribution from "./attribution/index";
import type * as attributionWeb from "./attribution/index.web";
import type { Attribution } from "./attribution/types";
import type * as customerChat from "./customerChat/index";
import type * as customerChatWeb from "./customerChat/index.web";
import type { CustomerChat } from "./customerChat/types";
import type * as documents from "./documents/index";
import type * as documentsWeb from "./documents/index.web";
import type { Documents } from "./documents/types";
import type * as facebook from "./facebook/index";
import type * as facebookWeb from "./facebook/index.web";
import type { Facebook } from "./facebook/types";
import type * as kakao from "./kakao/index";
import type * as kakaoWeb from "./kakao/index.web";
import type { Kakao } from "./kakao/types";
import type * as marketing from "./marketing/index";
import type * as marketingWeb from "./marketing/index.web";
import type { Marketing } from "./marketing/types";
import type * as monitoring from "./monitoring/index";
import type * as monitoringWeb from "./monitoring/index.web";
import type { Monitoring } from "./monitoring/types";
import type * as naver from "./naver/index";
import type * as naverWeb from "./naver/index.web";
import type { Naver } from "./naver/types";
import type * as payment from "./payment/index";
import type * as paymentWeb from "./payment/index.web";
import type { PaymentPages } from "./payment/types";
import type * as performance from "./performance/index";
import type * as performanceWeb from "./performance/index.web";
import type { PerformanceCollection } from "./performance/types";
import type * as push from "./push/index";
import type * as pushWeb from "./push/index.web";
import type { Push } from "./push/types";
import type * as realtime from "./realtime/index";
import type * as realtimeWeb from "./realtime/index.web";
import type { Realtime } from "./realtime/types";
import type * as updates from "./updates/index";
import type * as updatesWeb from "./updates/index.web";
import type { Updates } from "./updates/types";

type Kept<Contract, Facility extends Contract> = Facility;

/** The compiler stops here when a phone's or the browser's form of an outside service lacks what the app expects. */
export type Contracts = [
  Kept<Analytics, typeof analytics>,
  Kept<Analytics, typeof analyticsWeb>,
  Kept<Apple, typeof apple>,
  Kept<Apple, typeof appleWeb>,
  Kept<Attribution, typeof attribution>,
  Kept<Attribution, typeof attributionWeb>,
  Kept<CustomerChat, typeof customerChat>,
  Kept<CustomerChat, typeof customerChatWeb>,
  Kept<Documents, typeof documents>,
  Kept<Documents, typeof documentsWeb>,
  Kept<Facebook, typeof facebook>,
  Kept<Facebook, typeof facebookWeb>,
  Kept<Kakao, typeof kakao>,
  Kept<Kakao, typeof kakaoWeb>,
  Kept<Marketing, typeof marketing>,
  Kept<Marketing, typeof marketingWeb>,
  Kept<Monitoring, typeof monitoring>,
  Kept<Monitoring, typeof monitoringWeb>,
  Kept<Naver, typeof naver>,
  Kept<Naver, typeof naverWeb>,
  Kept<PaymentPages, typeof payment>,
  Kept<PaymentPages, typeof paymentWeb>,
  Kept<PerformanceCollection, typeof performance>,
  Kept<PerformanceCollection, typeof performanceWeb>,
  Kept<Push, typeof push>,
  Kept<Push, typeof pushWeb>,
  Kept<Realtime, typeof realtime>,
  Kept<Realtime, typeof realtimeWeb>,
  Kept<Updates, typeof updates>,
  Kept<Updates, typeof updatesWeb>,
];
