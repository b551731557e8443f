import { Fragment } from "react";
import type { ItemConditionEnum } from "@/api/graphql/enums";
import { ItemConditionLabels, ItemConditionSubtitles } from "@/features/conditions/labels";
import { offeredGrades } from "@/features/filters/modal/filterState";
import { useShownFilter } from "@/features/filters/modal/filterTargets";
import { FilterModalDraggable, FilterModalFooter } from "@/features/filters/modal/frame";
import { OptionLine } from "@/features/filters/modal/panels/OptionLine";
import { OptionRow } from "@/features/filters/panels/OptionRow";
import { Conditions } from "@/ui/picture/Conditions";

export function FilterModalCondition() {
  const { state, change } = useShownFilter();

  const toggle = (grade: ItemConditionEnum) =>
    change(({ selectedConditions: held }) => ({ selectedConditions: { ...held, [grade]: !held[grade] } }));

  return (
    <>
      <FilterModalDraggable />
      {offeredGrades.map((grade, index) => (
        <Fragment key={grade}>
          {index > 0 && <OptionLine />}
          <OptionRow
            title={ItemConditionLabels[grade]}
            lines={ItemConditionSubtitles[grade]}
            mark="-"
            icon={<Conditions condition={grade} />}
            isChosen={state.selectedConditions[grade]}
            onPress={() => toggle(grade)}
          />
        </Fragment>
      ))}
      <FilterModalFooter />
    </>
  );
}
