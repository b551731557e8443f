import { CheckOptionBlack, RadioMediumNormal, RadioMediumSelected } from "@/assets/icons/checks";
import { type ChoiceProps, ChoiceRow } from "@/ui/choice/ChoiceRow";

const marks = {
  ring: { selected: <RadioMediumSelected />, unselected: <RadioMediumNormal /> },
  tick: { selected: <CheckOptionBlack />, unselected: null },
};

interface RadioRowProps extends ChoiceProps {
  /** "ring" draws a circle on every row, "tick" a check mark on the selected row only. */
  variant?: keyof typeof marks;
}

export function RadioRow({ variant = "ring", ...props }: RadioRowProps) {
  const { selected, unselected } = marks[variant];
  return <ChoiceRow {...props} role="radio" mark={props.checked ? selected : unselected} />;
}
