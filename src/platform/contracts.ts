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

type Implements<Contract, Facility extends Contract> = Facility;

/** Checked by the compiler: the phone's and the browser's version of each outside service implement its contract. */
export type Contracts = [
  Implements<Analytics, typeof analytics>,
  Implements<Analytics, typeof analyticsWeb>,
  Implements<Apple, typeof apple>,
  Implements<Apple, typeof appleWeb>,
  Implements<Attribution, typeof attribution>,
  Implements<Attribution, typeof attributionWeb>,
  Implements<CustomerChat, typeof customerChat>,
  Implements<CustomerChat, typeof customerChatWeb>,
  Implements<Documents, typeof documents>,
  Implements<Documents, typeof documentsWeb>,
  Implements<Facebook, typeof facebook>,
  Implements<Facebook, typeof facebookWeb>,
  Implements<Kakao, typeof kakao>,
  Implements<Kakao, typeof kakaoWeb>,
  Implements<Marketing, typeof marketing>,
  Implements<Marketing, typeof marketingWeb>,
  Implements<Monitoring, typeof monitoring>,
  Implements<Monitoring, typeof monitoringWeb>,
  Implements<Naver, typeof naver>,
  Implements<Naver, typeof naverWeb>,
  Implements<PaymentPages, typeof payment>,
  Implements<PaymentPages, typeof paymentWeb>,
  Implements<PerformanceCollection, typeof performance>,
  Implements<PerformanceCollection, typeof performanceWeb>,
  Implements<Push, typeof push>,
  Implements<Push, typeof pushWeb>,
  Implements<Realtime, typeof realtime>,
  Implements<Realtime, typeof realtimeWeb>,
  Implements<Updates, typeof updates>,
  Implements<Updates, typeof updatesWeb>,
];
