import {
  BtnCheckLargeNormal,
  BtnCheckLargeSelected,
  BtnCheckMediumNormal,
  BtnCheckMediumSelected,
  BtnCheckSmallNormal,
  BtnCheckSmallSelected,
} from "@/assets/icons/checks";
import { type ChoiceProps, ChoiceRow } from "@/ui/choice/ChoiceRow";

const marks = {
  small: { Ticked: BtnCheckSmallSelected, Unticked: BtnCheckSmallNormal },
  medium: { Ticked: BtnCheckMediumSelected, Unticked: BtnCheckMediumNormal },
  large: { Ticked: BtnCheckLargeSelected, Unticked: BtnCheckLargeNormal },
};

interface CheckBoxProps extends ChoiceProps {
  size?: keyof typeof marks;
}

export function CheckBox({ size = "medium", ...props }: CheckBoxProps) {
  const { Ticked, Unticked } = marks[size];
  return <ChoiceRow {...props} role="checkbox" mark={props.checked ? <Ticked /> : <Unticked />} />;
}
