import { useReactiveVar } from "@apollo/client/react";
import { directDescriptionVar } from "@/features/directTrade/directDescription";
import { FloatingButtonDirectAlarm } from "@/features/directTrade/FloatingButtonDirectAlarm";
import { useDirectTransactionDesc } from "@/features/directTrade/useDirectTransactionDesc";
import { FAQButton } from "@/features/faq/FAQButton";
import { FloatingButtonAlarm } from "@/features/myPage/deadline/FloatingButtonAlarm";
import type { useGetDeliveryAlram } from "@/features/myPage/deadline/useGetDeliveryAlram";

type Deadline = ReturnType<typeof useGetDeliveryAlram>;

/** Whether an order's notice is shown over the page. */
export function useHasAlarm({ inCompleteAlarm }: Deadline): boolean {
  const { title } = useReactiveVar(directDescriptionVar);
  return inCompleteAlarm !== null || title !== "";
}

/** The FAQ button, and a notice about the most urgent order: one with a deadline, otherwise one with a direct trade. */
export function FloatingNotices({ deadline }: { deadline: Deadline }) {
  const { inCompleteAlarm: alarm, moveScreenByUserType, countDownRefetch } = deadline;
  const { title, description } = useReactiveVar(directDescriptionVar);
  const { onPressFloatingBtn } = useDirectTransactionDesc();

  return (
    <>
      <FAQButton inCompleteAlarm={useHasAlarm(deadline)} />
      {alarm && (
        <FloatingButtonAlarm
          countEndAt={alarm.endAt}
          buttonType={alarm.type}
          onClick={moveScreenByUserType}
          endFn={countDownRefetch}
        />
      )}
      {!alarm && title !== "" && (
        <FloatingButtonDirectAlarm screenMy title={title} description={description} onClick={onPressFloatingBtn} />
      )}
    </>
  );
}
