import type { PropsWithChildren } from 'react';
import type { FieldValues } from 'react-hook-form';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import type { FormOperations } from '@/ui/buttons/withFormSubmit';
import { ZudWideFormSubmitButton } from '@/ui/buttons/ZudWideFormSubmitButton';
import { FormComponent, type FormComponentProps } from '@/ui/form/FormComponent';
import { EkText } from '@/ui/text/EkText';
import { SheetCancelButton } from './SheetCancelButton';
import { SheetScrollView } from './SheetScrollView';

type BottomSheetWithFormProps<Values extends FieldValues> = PropsWithChildren<
  Pick<FormComponentProps, 'validationMode' | 'reValidateMode'> & {
    title?: string;
    /** Closes the sheet itself once it has what it wants. */
    handleSubmit: (values: Values, form: FormOperations<Values>) => unknown;
    submitButtonLabel?: string;
    loading?: boolean;
    disabled?: boolean;
    /** Asks for at least one changed field; on by default. */
    checkIsDirty?: boolean;
    testID?: string;
  }
>;

/** The body of a sheet that holds a short form. It only works inside the app's sheet. */
export function BottomSheetWithForm<Values extends FieldValues = FieldValues>({
  title,
  children,
  handleSubmit,
  submitButtonLabel = 'Submit',
  loading,
  disabled,
  checkIsDirty,
  validationMode,
  reValidateMode,
  testID = TEST_IDS.BottomSheetWithTextInput_KeyboardAvoidingView,
}: BottomSheetWithFormProps<Values>) {
  return (
    <SheetScrollView testID={testID} contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 32, gap: 16 }}>
      {!!title && (
        <EkText.Bold
          testID={TEST_IDS.BottomSheetWithForm_EkTextBold_Title}
          size={20}
          style={{ textAlign: 'center' }}
          role="heading"
        >
          {title}
        </EkText.Bold>
      )}
      <FormComponent validationMode={validationMode} reValidateMode={reValidateMode}>
        <View
          testID={TEST_IDS.BottomSheetWithTextInput_View_Ancestor}
          style={{ width: '100%', maxWidth: 400, alignSelf: 'center', gap: 16 }}
        >
          <View testID={TEST_IDS.BottomSheetWithForm_View_Children} style={{ alignItems: 'flex-start' }}>
            {children}
          </View>
          <ZudWideFormSubmitButton<Values>
            testID={TEST_IDS.BottomSheetWithTextInput_FormSubmitButton}
            size="sm"
            label={submitButtonLabel}
            loading={loading}
            disabled={disabled}
            checkIsDirty={checkIsDirty}
            dismissKeyboard={false}
            submitFormAction={handleSubmit}
          />
          <SheetCancelButton />
        </View>
      </FormComponent>
    </SheetScrollView>
  );
}
