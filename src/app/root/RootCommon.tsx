import { useEffect } from "react";
import { useAppsFlyerDeepLink } from "@/app/root/attribution/useAppsFlyerDeepLink";
import { useAppsFlyerUninstallMeasurement } from "@/app/root/attribution/useAppsFlyerUninstallMeasurement";
import { useAppStateChange } from "@/app/root/useAppStateChange";
import { useBrazeListener } from "@/app/root/useBrazeListener";
import { useDebugSwitches } from "@/app/root/useDebugSwitches";
import { useGetFilterSort } from "@/app/root/useGetFilterSort";
import { useGetKeywordSetting } from "@/app/root/useGetKeywordSetting";
import { useGetMainDesignerForFilter } from "@/app/root/useGetMainDesignerForFilter";
import { useMomentVar } from "@/app/root/useMomentVar";
import { useServiceErrorScreen } from "@/app/root/useServiceErrorScreen";
import { useSetAndroidChannel } from "@/app/root/useSetAndroidChannel";
import { useGetDesignersWithJVM, useGetSearchCategoryList, useSetViewColumn } from "@/app/root/useStoreLoads";
import { useFollowBadge } from "@/features/liked/useFollowBadge";
import { useKeywordBadge } from "@/features/liked/useKeywordBadge";
import { useNotiBadge } from "@/features/notifications/useNotiBadge";
import { useSetMostPopularBrands } from "@/features/search/ranking/useSetMostPopularBrands";
import { useUserGetUser } from "@/features/session/useGetUser";
import { useBackHandler } from "@/navigation/back/useBackHandler";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { useGetServerlessOradelCafeShare } from "@/state/remoteSwitches/cafeShare";
import { useGetServerlessCardPromotion } from "@/state/remoteSwitches/cardPromotion";
import { useGetServerlessHomeBottomSheet } from "@/state/remoteSwitches/homeBottomSheet";
import { useGetServerlessInstallment } from "@/state/remoteSwitches/installments";
import { useGetServerlessServiceController } from "@/state/remoteSwitches/serviceController";

/** Loads data that many screens share, and subscribes to links, pushes and the app state. The order matters. */
export function RootCommon() {
  useUserGetUser();
  const navigate = useTypeCastedNavigate();
  const { getNotiCount } = useNotiBadge();
  const { getIsNewKeyword } = useKeywordBadge();
  const { getIsNewFollow } = useFollowBadge();
  useBackHandler();
  useGetKeywordSetting();
  useMomentVar();
  useAppStateChange({ getNotiCount });
  useSetAndroidChannel();
  useBrazeListener();
  useAppsFlyerUninstallMeasurement();
  useGetMainDesignerForFilter();
  useGetDesignersWithJVM();
  useGetSearchCategoryList();
  useGetFilterSort();
  useAppsFlyerDeepLink();
  useSetMostPopularBrands();
  useGetServerlessOradelCafeShare();
  useGetServerlessHomeBottomSheet();
  useGetServerlessServiceController();
  useGetServerlessInstallment();
  useGetServerlessCardPromotion();
  useSetViewColumn();

  useServiceErrorScreen(navigate);
  useDebugSwitches();
  useEffect(() => {
    void getIsNewFollow();
    getIsNewKeyword();
  }, [getIsNewFollow, getIsNewKeyword]);

  return null;
}
