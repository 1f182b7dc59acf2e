import type { CreateCustomerConfig } from '@/attendant/new-customer/CreateCustomerConfig';
import { LayoutWrapper } from '@/attendant/new-customer/LayoutWrapper';
import type { CustomerInfo } from '@/attendant/wizard/AttendantWizardContext';
import { AttendantWizardLayout } from '@/attendant/wizard/layout/AttendantWizardLayout';
import { ZudButtonWide } from '@/ui';
import { ViewCustomerInfoCard } from './ViewCustomerInfoCard';

interface ViewCustomerInfoProps {
  config: CreateCustomerConfig['viewCustomerInfo'];
  customerInfo: CustomerInfo;
}

/** Who was taken down. */
export function ViewCustomerInfo({ config: { onContinue, ...texts }, customerInfo }: ViewCustomerInfoProps) {
  return (
    <AttendantWizardLayout
      {...texts}
      footerContent={<ZudButtonWide buttonType="filled" colorType="accent" label="Continue" onPress={onContinue} />}
    >
      <LayoutWrapper>
        <ViewCustomerInfoCard customerInfo={customerInfo} />
      </LayoutWrapper>
    </AttendantWizardLayout>
  );
}
