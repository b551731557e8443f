import { useConnection } from "@/platform/network";
import { Contained } from "@/ui/failure/Contained";
import { OnDemand, type OnDemandProps } from "@/ui/onDemand/OnDemand";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Says that a part of the app could not be shown. */
export function sayNotLoaded() {
  handleOpenToastMessage("화면을 불러오지 못했습니다. 잠시 후 다시 시도해주세요.");
}

interface LayerOnDemandProps<Given extends object> extends Pick<OnDemandProps<Given>, "load" | "given"> {
  /** Takes back the request for the layer, so that nothing waits unseen. */
  abandon: () => void;
}

/** A popup or sheet, loaded when it is asked for. Should it not arrive, or throw, the person is told and it is closed. */
export function LayerOnDemand<Given extends object>({ load, given, abandon }: LayerOnDemandProps<Given>) {
  const isOffline = useConnection() === "disconnected";

  function fail() {
    // Offline, a toast says why already, and must stay.
    if (!isOffline) sayNotLoaded();
    abandon();
  }

  return (
    <Contained onFailure={fail}>
      <OnDemand load={load} given={given} />
    </Contained>
  );
}
