import { useMutation, useReactiveVar } from "@apollo/client/react";
import { useEffect } from "react";
import { USER_REGISTER_FCM } from "@/api/graphql/documents/signIn";
import { getPushToken } from "@/platform/push";
import { hasSessionEndedVar } from "@/session/signOut";
import { userVar } from "@/state/user/session";

/** Registers this phone's push token whenever the server has none. */
export function useRegisterFCM() {
  const isRequired = useReactiveVar(userVar)?.isRequireFirebaseCloudMessagingId;
  // After an ended session, the server needs the token again, but the user's record may not have changed.
  const hasSessionEnded = useReactiveVar(hasSessionEndedVar);
  const [register] = useMutation(USER_REGISTER_FCM, { fetchPolicy: "network-only" });

  useEffect(() => {
    if (!isRequired || hasSessionEnded) return;
    const registerToken = async () => {
      const firebaseCloudMessagingId = await getPushToken();
      if (!firebaseCloudMessagingId) return;
      await register({ variables: { registerFirebaseCloudMessaging: { firebaseCloudMessagingId } } });
    };
    registerToken().catch(() => undefined);
  }, [isRequired, hasSessionEnded, register]);
}
