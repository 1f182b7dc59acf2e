import { Fragment } from 'react';
import { DynamicSql, EConfigurableText } from '@/common';
import { formatToPhone, useBrandingContext, useConfigurableText, useShareToSmsTextMessage } from '@/core';
import { EkHyperlink, EkText, useFetchDataDynamicSql } from '@/ui';

/**
 * Whoever has once told the tenant's text service to stop gets no marketing texts, whatever is switched on here. Only a
 * text to that service brings them back.
 */
export function TwilioOptInMessage({ phoneNumber }: { phoneNumber?: string | null }) {
  const { info } = useBrandingContext();
  const text = useConfigurableText();
  const shareToSms = useShareToSmsTextMessage();
  const { twilio_promotion_phone_number: number, twilio_message_service_marketing_sid: serviceId } = info ?? {};
  const { data: optOuts } = useFetchDataDynamicSql(
    serviceId && phoneNumber ? findOptOut(phoneNumber, serviceId) : null,
  );

  if (!number || !optOuts?.length) return null;

  const businessName = info?.name || 'ZUD';
  const [start = '', ...rest] = text(EConfigurableText.TwilioOptInHelperText, DEFAULT_TEXT, 'mayBeEmpty')
    .replace('[BusinessName]', () => businessName)
    .split('[twilio_promotion_phone_number]');

  return (
    <EkText style={{ textAlign: 'center' }}>
      {start}
      {rest.map((following, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text have nothing but their place
        <Fragment key={index}>
          <EkHyperlink text={formatToPhone(number)} url="" onPressAction={() => shareToSms(number, 'START')} />
          {following}
        </Fragment>
      ))}
    </EkText>
  );
}

const DEFAULT_TEXT =
  "Not receiving text messages? Text START to [twilio_promotion_phone_number] to opt into [BusinessName]'s text messaging service.";

const findOptOut = (phoneNumber: string, serviceId: string) =>
  new DynamicSql('twilioOptOutNumber', numbers =>
    numbers
      .setColumns(['phone_number', 'twilio_number'])
      .addCondition(numbers.eq('phone_number', phoneNumber))
      .addCondition(numbers.eq('message_service_sid', serviceId)),
  );
