import { Fragment } from "react";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { IconCondition } from "@/features/conditions/IconCondition";
import { grades, ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { OptionLine } from "@/features/filters/modal/panels/OptionLine";
import { OptionRow } from "@/features/filters/panels/OptionRow";

export function FilterModalCondition() {
  return (
    <>
      <FilterModalDraggable />
      {grades.map((grade, index) => (
        <Fragment key={grade}>
          {index > 0 && <OptionLine />}
          <FilterModalConditionOption condition={grade} />
        </Fragment>
      ))}
      <FilterModalFooter />
    </>
  );
}

function FilterModalConditionOption({ condition }: { condition: ItemConditionEnum }) {
  const { state, change } = useShownFilter();
  const toggle = () =>
    change(({ selectedConditions: selected }) => ({
      selectedConditions: { ...selected, [condition]: !selected[condition] },
    }));

  return (
    <OptionRow
      title={ItemConditionLabels[condition]}
      lines={ItemConditionSubtitles[condition]}
      bullet="-"
      badge={<IconCondition condition={condition} white />}
      isChosen={state.selectedConditions[condition]}
      onPress={toggle}
    />
  );
}
