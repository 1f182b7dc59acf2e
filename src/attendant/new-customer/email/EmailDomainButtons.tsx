import { useFormContext } from 'react-hook-form';
import { ZudButton, ZudContainer } from '@/ui';
import { setEmailDomain } from './emailDomains';

/** Complete the e-mail address in the form around them. */
export function EmailDomainButtons({ domains }: { domains: string[] }) {
  const { getValues, setValue } = useFormContext<{ email?: string }>();

  return (
    <ZudContainer flexDirection="row" flexWrap="wrap" gap={2}>
      {domains.map(domain => (
        <ZudButton
          key={domain}
          size="sm"
          buttonType="outlined"
          colorType="accent"
          textTransform="none"
          label={`@${domain}`}
          onPress={() =>
            setValue('email', setEmailDomain(getValues('email'), domain), { shouldValidate: true, shouldDirty: true })
          }
        />
      ))}
    </ZudContainer>
  );
}
