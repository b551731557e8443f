/*
 * Lets the user tick item grades and apply them together. Ticks live in a local draft, and the
 * shared filter changes only when the footer's apply button hands the draft to onApply. Resetting
 * empties the draft alone, so it too must be applied to count.
 */
import { useState } from "react";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { PanelFooter } from "@/features/filters/panels/PanelFooter";
import { grades } from "@/features/items/campaign/filter/chipTitles";
import type { PanelProps } from "@/features/items/campaign/filter/panelProps";
import { Conditions } from "@/ui/picture/Conditions";

export function ConditionPanel({ applied, onApply }: PanelProps) {
  // The applied grades only seed the draft on mounting. A later change of the prop does not reach
  // it.
  const [chosen, setChosen] = useState(applied.selectedConditions);

  // Builds a new array, since the snapshot's own must stay unchanged. With ["S"], tapping A gives
  // ["S", "A"], and tapping S then gives ["A"].
  function toggle(grade: ItemConditionEnum) {
    setChosen(chosen.includes(grade) ? chosen.filter((other) => other !== grade) : [...chosen, grade]);
  }

  return (
    <>
      {grades.map((grade) => (
        <OptionRow
          key={grade}
          title={ItemConditionLabels[grade]}
          lines={ItemConditionSubtitles[grade]}
          mark="-"
          icon={<Conditions condition={grade} />}
          isChosen={chosen.includes(grade)}
          onPress={() => toggle(grade)}
        />
      ))}
      <PanelFooter
        canReset={chosen.length > 0}
        onReset={() => setChosen([])}
        onApply={() => onApply({ selectedConditions: chosen })}
      />
    </>
  );
}
