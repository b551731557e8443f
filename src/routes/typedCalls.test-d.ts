/** This function never runs. The type check fails if one of its calls compiles. */
import type { TypeCastedNavigate } from "@/routes/useTypeCastedNavigate";

export function callsThatMustNotCompile(navigate: TypeCastedNavigate) {
  // @ts-expect-error the route needs parameters
  navigate("ScreenPurchase");
  // @ts-expect-error the route has no such parameter
  navigate("ScreenChatRoom", { nonsense: 1 });
  // @ts-expect-error the route takes no parameters
  navigate("ScreenHome", { nonsense: 1 });
  // @ts-expect-error no navigator holds the name
  navigate("StackMessage");
}
