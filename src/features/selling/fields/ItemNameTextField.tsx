import { StyleSheet, Text, View } from "react-native";
import { EnumBrazeEventIds } from "@/analytics/events";
import { useLogEvent } from "@/analytics/useLogEvent";
import { fieldTexts, ItemInputContainer, prepareForSheet } from "@/features/selling/fields/blocks";
import { useHasError } from "@/features/selling/form/formState";
import { openNamePicker, toEventProperties } from "@/features/selling/name/steps";
import { brandOf, fullNameOf, uploadSellingItemVar, useDraft } from "@/state/selling/draft";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { handleCloseToastMessage } from "@/ui/overlay/toast/toast";
import { hideToast } from "@/ui/overlay/toast/toastLayer";
import { PressArea } from "@/ui/press/PressArea";

const TOAST_CLOSING_MS = 300;

/** The item's name. It can be changed only in the name picker. */
export function ItemNameTextField() {
  return useDraft(({ name }) => Boolean(name)) ? <NameWithEditButton /> : <NamePlaceholder />;
}

function NamePlaceholder() {
  const logEvent = useLogEvent();

  function open() {
    if (uploadSellingItemVar()?.isItemModifiable === false) return;
    logEvent({ event_id: EnumBrazeEventIds.tap_upload_title });
    prepareForSheet();
    openNamePicker();
  }

  return (
    <ItemInputContainer error={useHasError("itemName")}>
      <PressArea style={styles.placeholder} onPress={open}>
        <Text style={fieldTexts.placeholder}>상품명</Text>
      </PressArea>
    </ItemInputContainer>
  );
}

function NameWithEditButton() {
  const logEvent = useLogEvent();
  const brand = useDraft(brandOf);
  const fullName = useDraft(fullNameOf);
  const isModifiable = useDraft(({ isItemModifiable }) => isItemModifiable);

  function edit() {
    setTimeout(() => {
      handleCloseToastMessage();
      hideToast();
    }, TOAST_CLOSING_MS);
    logEvent({ event_id: EnumBrazeEventIds.tap_edit_item_title, ...toEventProperties(uploadSellingItemVar()) });
    prepareForSheet();
    openNamePicker();
  }

  return (
    <View style={styles.named}>
      <Text style={styles.brand}>{brand.toUpperCase()}</Text>
      <View style={styles.line}>
        <Text style={styles.name}>{fullName}</Text>
        {isModifiable && (
          <PressArea reach={8} style={styles.edit} onPress={edit}>
            <Text style={styles.editLabel}>상품정보 수정</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  placeholder: { flex: 1, alignSelf: "stretch", justifyContent: "center" },
  named: { paddingTop: 16, paddingBottom: 4 },
  brand: { ...fonts.label.bold13, color: colors.gray.gray900 },
  line: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { ...fonts.label.semiBold18, flex: 1, color: colors.gray.gray900 },
  edit: { paddingVertical: 7, paddingHorizontal: 10, borderRadius: 2, backgroundColor: colors.gray.gray200 },
  editLabel: { ...fonts.bodyText.medium12, color: colors.gray.gray800 },
});
