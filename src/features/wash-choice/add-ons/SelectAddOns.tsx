import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText } from '@/core';
import type { AddOn, WashTypeWithAddOns } from '@/features/checkout/wash-selection/WashTypeWithAddOns';
import { WashSelectionFooter } from '@/features/wash-choice/WashSelectionFooter';
import { AddOnList } from './AddOnList';
import { checkCombinations, getChosenAddOns, getIncludedIds, startChoice, toggleAddOn } from './addOnChoice';
import type { EAddOnPickerImageType } from './maybeGetAddOnFullImage';
import { useAddOnTiles } from './useAddOnTiles';

interface SelectAddOnsProps {
  addOns: AddOn[];
  selectedWashType: WashTypeWithAddOns;
  /** By a wash type's external id, the add-ons that can't be had together. */
  invalidCombosByWashType?: Record<string, number[][]> | null;
  /** The add-ons that are chosen when the picker opens. */
  initialSelectedIds?: number[];
  imageType: EAddOnPickerImageType;
  priceGroupId?: number | null;
  /** Gets no value when nothing is chosen. */
  onContinue: (addOns?: AddOn[]) => unknown;
  disableContinue?: boolean;
  loading?: boolean;
  header?: ReactNode;
  contentHeader?: string;
}

export function SelectAddOns({
  addOns,
  selectedWashType,
  invalidCombosByWashType,
  initialSelectedIds,
  imageType,
  priceGroupId,
  onContinue,
  disableContinue = false,
  loading = false,
  header,
  contentHeader,
}: SelectAddOnsProps) {
  const text = useConfigurableText();
  const [choice, setChoice] = useState(() => startChoice(addOns, initialSelectedIds));
  const includedIds = getIncludedIds(addOns, choice);
  const { disabledIds, isInvalid } = checkCombinations(
    invalidCombosByWashType?.[selectedWashType.external_id__c],
    choice.ids,
  );
  const tiles = useAddOnTiles(
    addOns,
    id => includedIds.includes(id),
    id => id === choice.upgradeId || choice.ids.includes(id),
    id => disabledIds.includes(id),
    imageType,
    priceGroupId,
  );
  const hasChosen = choice.upgradeId !== undefined || choice.ids.length > 0;

  return (
    <View style={{ flex: 1 }}>
      {header}
      <AddOnList
        addOns={tiles}
        header={contentHeader}
        onPress={id => {
          const pressed = addOns.find(addOn => addOn.id === id);
          if (pressed) setChoice(current => toggleAddOn(current, pressed));
        }}
      />
      <WashSelectionFooter
        buttonText={hasChosen ? 'Continue' : text(EConfigurableText.AddOnSelectionSkipButton, 'Skip')}
        onContinue={() => {
          const chosen = getChosenAddOns(addOns, choice);
          return onContinue(chosen.length ? chosen : undefined);
        }}
        disabled={isInvalid || disableContinue || loading}
        loading={loading}
        helperText={isInvalid ? 'Invalid add on combination' : undefined}
      />
    </View>
  );
}
