import { use, useRef, useState } from 'react';
import { Pressable, StyleSheet, type TextInput } from 'react-native';
import { EConfigurableText } from '@/common';
import { useConfigurableText, useOnChange } from '@/core';
import {
  BottomSheetContext,
  EkFormTextInput,
  EkKeyboardAwareScrollView,
  EkText,
  FormComponent,
  FormLayout,
  useFormField,
  useSubmit,
  ZudButtonWide,
  ZudFooter,
  ZudPage,
} from '@/ui';
import { NeedsAssistanceOptionsDropdown } from './NeedsAssistanceOptionsDropdown';
import { SomethingWentWrongScreen } from './SomethingWentWrongScreen';
import { type TicketValues, useZendeskTicket } from './useZendeskTicket';
import { ZendeskErrorModal } from './ZendeskErrorModal';
import { ZendeskSuccessScreen } from './ZendeskSuccessScreen';

/** Asks the operator's help desk. `onComplete` leaves the screen after a ticket that couldn't be sent. */
export function CreateTicketScreen({ onComplete }: { onComplete: () => void }) {
  const { needsAssistanceData, isError, retry, submitZendeskTicket } = useZendeskTicket();
  const { closeBottomSheetModal } = use(BottomSheetContext);
  const [outcome, setOutcome] = useState<'submitted' | 'failed'>();

  // Support may have been asked for from a message over the app's sheet, which would cover this screen.
  useOnChange(closeBottomSheetModal, []);

  const submit = async (values: TicketValues) => {
    try {
      await submitZendeskTicket(values);
      setOutcome('submitted');
    } catch {
      // Reported by the request.
      setOutcome('failed');
    }
  };
  const leave = () => {
    setOutcome(undefined);
    onComplete();
  };

  if (outcome === 'submitted') return <ZendeskSuccessScreen />;
  if (isError) return <SomethingWentWrongScreen retry={retry} />;
  return (
    <FormComponent>
      <TicketForm
        options={needsAssistanceData?.map(({ id, value }) => ({ label: value, value: id })) ?? []}
        submit={submit}
      />
      <ZendeskErrorModal visible={outcome === 'failed'} onDismiss={leave} />
    </FormComponent>
  );
}

interface TicketFormProps {
  options: { label: string; value: number }[];
  submit: (values: TicketValues) => Promise<void>;
}

function TicketForm({ options, submit }: TicketFormProps) {
  const text = useConfigurableText();
  const { button } = useSubmit<TicketValues>({ submitFormAction: submit });

  return (
    <ZudPage
      footer={{
        children: (
          <ZudFooter>
            <ZudButtonWide {...button} buttonType="filled" colorType="accent" label="Submit" />
          </ZudFooter>
        ),
      }}
    >
      <EkKeyboardAwareScrollView contentContainerStyle={styles.content}>
        <FormLayout style={styles.form}>
          <EkText.Bold role="heading" size={20} style={styles.heading}>
            {text(EConfigurableText.HelpTicketScreenHeader, 'How can we help?', 'mayBeEmpty')}
          </EkText.Bold>
          <OptionField options={options} />
          <EkFormTextInput
            name="subject"
            label={text(EConfigurableText.HelpTicketSubjectFieldPlaceholder, 'Subject')}
            rules={REQUIRED}
          />
          <MessageField />
        </FormLayout>
      </EkKeyboardAwareScrollView>
    </ZudPage>
  );
}

const REQUIRED = { required: 'Required' };

function OptionField({ options }: Pick<TicketFormProps, 'options'>) {
  const { value, onChange } = useFormField<number>({
    name: 'needsAssistanceOptionId' satisfies keyof TicketValues,
    rules: REQUIRED,
  });
  return <NeedsAssistanceOptionsDropdown options={options} selectedValue={value} onSelect={onChange} />;
}

function MessageField() {
  const text = useConfigurableText();
  const input = useRef<TextInput>(null);

  return (
    <Pressable accessible={false} onPress={() => input.current?.focus()}>
      <EkFormTextInput
        ref={input}
        name="message"
        label={text(EConfigurableText.HelpTicketMessageFieldPlaceholder, 'Tell us a little bit more')}
        rules={REQUIRED}
        numberOfLines={3}
        autoCorrect
        submitBehavior="blurAndSubmit"
        style={styles.message}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  content: { padding: 20 },
  form: { flex: undefined, alignItems: 'stretch', gap: 12 },
  heading: { textAlign: 'center', color: 'black' },
  message: { minHeight: 175 },
});
