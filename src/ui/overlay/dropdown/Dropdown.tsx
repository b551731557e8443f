import { useReactiveVar } from "@apollo/client/react";
import { useContext } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from "react-native";
import { BtnArrowDropdownDownBlack, BtnArrowDropdownUpBlack } from "@/assets/icons/arrows";
import { hideKeyboard } from "@/platform/keyboard";
import { colors } from "@/tokens/colors";
import { fonts } from "@/tokens/fonts";
import { FormChange } from "@/ui/input/formChange";
import {
  type DropdownOption,
  dropdownVar,
  handleDropdownSelectorVar,
  handleOpenDropdown,
} from "@/ui/overlay/dropdown/dropdown";
import { PressArea } from "@/ui/press/PressArea";

interface DropdownProps<Option extends DropdownOption> {
  datas: readonly Option[];
  placeholder: string;
  /** The label of the selected option. */
  selectedValue: string;
  setSelectedValue?: (option: Option) => void;
  /** Called instead of opening the sheet. Call `open` to open it. */
  onClickEvent?: (open: () => void) => void;
  disabled?: boolean;
  small?: boolean;
  /** Uses a lighter border. */
  virtualAccount?: boolean;
  dropDownHeight?: number;
  dropDownBorderStyle?: StyleProp<ViewStyle>;
  dropDownTextStyle?: TextStyle;
}

const { gray } = colors;

/** Shows the selected option, and opens the shared sheet with all options. */
export function Dropdown<Option extends DropdownOption>(props: DropdownProps<Option>) {
  const { datas, placeholder, selectedValue, setSelectedValue, onClickEvent, disabled = false, small = false } = props;
  const { open: isAnyOpen } = useReactiveVar(dropdownVar);
  const setFormChanged = useContext(FormChange);
  const height = props.dropDownHeight ?? (small ? 36 : 44);
  const borderColor = props.virtualAccount ? gray.gray400 : gray.gray900;
  const color = selectedValue && !disabled ? gray.gray900 : gray.gray500;
  const font = props.dropDownTextStyle ?? (small ? fonts.body.l12 : fonts.body.l14);
  const Arrow = isAnyOpen ? BtnArrowDropdownUpBlack : BtnArrowDropdownDownBlack;

  const handleSelect = (selected: DropdownOption) => {
    const option = datas.find((candidate) => candidate === selected);
    if (!option) return;
    setSelectedValue?.(option);
    setFormChanged(true);
  };

  const open = () => {
    hideKeyboard();
    handleOpenDropdown(datas);
    handleDropdownSelectorVar({ selectedValue, setSelectedValue: handleSelect });
  };

  return (
    <PressArea
      disabled={disabled}
      style={[styles.field, { height, borderColor }, props.dropDownBorderStyle]}
      onPress={() => (onClickEvent ? onClickEvent(open) : open())}
    >
      <Text numberOfLines={1} style={[styles.text, font, { color }]}>
        {selectedValue || placeholder}
      </Text>
      <Arrow />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  text: { flex: 1 },
});
