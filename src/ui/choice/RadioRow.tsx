import { CheckOptionBlack, RadioMediumNormal, RadioMediumSelected } from "@/assets/icons/checks";
import { type ChoiceProps, ChoiceRow } from "@/ui/choice/ChoiceRow";

const marks = {
  ring: { chosen: <RadioMediumSelected />, other: <RadioMediumNormal /> },
  tick: { chosen: <CheckOptionBlack />, other: null },
};

interface RadioRowProps extends ChoiceProps {
  /** A ring on every row, or a tick on the chosen one alone. */
  look?: keyof typeof marks;
}

/** One of several options of which one is chosen. */
export function RadioRow({ look = "ring", ...props }: RadioRowProps) {
  const { chosen, other } = marks[look];
  return <ChoiceRow {...props} role="radio" mark={props.checked ? chosen : other} />;
}
