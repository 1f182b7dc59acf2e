import { use, useState } from 'react';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useModal } from '@/core';
import { BottomSheetContext, BottomSheetWithTextInput } from '@/ui';
import { useAccountNameReplacement } from './useAccountNameReplacement';

export interface AddAccountProps {
  createAccount: (name: string) => Promise<unknown>;
}

/** Only works inside the app's bottom sheet, which it closes in the end. */
export function AddAccount({ createAccount }: AddAccountProps) {
  const text = useConfigurableText();
  const { accountReplacementSingular, lowerCaseSingular } = useAccountNameReplacement();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const { showError } = useModal();
  const [name, setName] = useState<string>();
  const [isCreating, setIsCreating] = useState(false);

  const submit = async (submitted: string) => {
    setIsCreating(true);
    await createAccount(submitted).catch(() => showError());
    closeBottomSheetModal();
  };

  return (
    <BottomSheetWithTextInput
      title={text(EConfigurableText.AddNewGarageTitle, 'Choose Garage Nickname')}
      description={text(
        EConfigurableText.AddNewGarageText,
        'Pick a nickname for your new garage. You can always change it later.',
      )}
      placeholderText={`Enter ${lowerCaseSingular} nickname*`}
      submitLabel={`Create ${accountReplacementSingular}`}
      value={name}
      setValue={setName}
      loading={isCreating}
      handleSubmit={submit}
    />
  );
}
