import { useReactiveVar } from "@apollo/client/react";
import { useEffect, useState } from "react";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { readServerError } from "@/api/serverError";
import { EnumScreenNames } from "@/config/screenNames";
import type { Profile } from "@/features/settings/profile/profileRules";
import { changesOf, nicknameFault, refusalHint } from "@/features/settings/profile/profileRules";
import { confirmPicture, dropNewPicture, saveNames } from "@/features/settings/profile/saveProfile";
import { useTypeCastedNavigate } from "@/routes/useTypeCastedNavigate";
import { cameraVar } from "@/state/person/myPage";
import { userVar } from "@/state/person/session";
import { useRefusal } from "@/ui/input/useRefusal";
import { handleCloseBottomModal } from "@/ui/popup/bottomModal";
import { toastFailure } from "@/ui/popup/explainFailure";
import { handleOpenToastMessage } from "@/ui/popup/toast";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useIsMounted } from "@/ui/timing/useIsMounted";
import { useStableCallback } from "@/ui/timing/useStableCallback";

const NOT_SAVED = "저장하지 못했습니다. 잠시 후 다시 시도해 주세요.";

export function useMyProfile() {
  const navigate = useTypeCastedNavigate();
  const user = useReactiveVar(userVar);
  const newPicture = useReactiveVar(cameraVar).temporaryProfileImage;
  const [typed, setTyped] = useState<Partial<Profile>>({});
  const stored = { nickname: user?.nickname ?? "", oradelNaverCafeId: user?.oradelNaverCafeId ?? "" };
  const form = { ...stored, ...typed };
  const written = `${form.nickname} ${form.oradelNaverCafeId}`;
  const [refusal, refuse] = useRefusal(written);
  const isStillWritten = useStableCallback((sent: string) => sent === written);

  const isMounted = useIsMounted();

  useEffect(() => dropNewPicture, []);

  function change(fields: Partial<Profile>) {
    setTyped((before) => ({ ...before, ...fields }));
  }

  function choosePicture() {
    if (!user?.id) return;
    const createImageSignedUrlInput = {
      imageType: "USER_PROFILE",
      mediaTargetId: user.id,
      mediaTargetType: "USER",
    } as const;
    cameraVar({ ...cameraVar(), imageEntities: null, createImageSignedUrlInput, limit: 1, firstUpload: false });
    navigate(EnumScreenNames.ScreenProfileImagePicker);
  }

  async function saveChanges(changes: Partial<Profile>) {
    try {
      await saveNames(changes);
      return true;
    } catch (error) {
      if (!readServerError(error).message) trackErrorBase({ error });
      const hint = refusalHint(error);
      refuse(hint);
      if (!hint) toastFailure(error, NOT_SAVED);
      return false;
    }
  }

  async function savePicture(imageId: string) {
    const isSaved = await confirmPicture(imageId);
    if (!isSaved) handleOpenToastMessage(NOT_SAVED);
    return isSaved;
  }

  const [save, isBusy] = useSendOnce(async () => {
    const isUntouched = form.nickname === stored.nickname && form.oradelNaverCafeId === stored.oradelNaverCafeId;
    if (isUntouched && !newPicture) return handleCloseBottomModal();
    if (form.nickname === "") return;

    const changes = changesOf(form, stored);
    const saves = [
      ...(Object.keys(changes).length > 0 ? [saveChanges(changes)] : []),
      ...(newPicture ? [savePicture(newPicture.imageId)] : []),
    ];
    const isAllSaved = saves.length > 0 && (await Promise.all(saves)).every(Boolean);
    // The user may have written on, or closed the sheet and opened it again.
    if (isAllSaved && isStillWritten(written) && isMounted()) handleCloseBottomModal();
  });

  return {
    form,
    change,
    hint: nicknameFault(form.nickname) ?? refusal,
    phoneNumber: user?.phoneNumber ?? "",
    picture: newPicture?.uri ?? user?.profileImageUrl,
    choosePicture,
    save,
    isBusy,
  };
}
