import type { CustomerInfo } from '@/attendant/wizard/AttendantWizardContext';
import { ZudContainer, ZudListCardWithHeader, ZudText } from '@/ui';

interface ViewCustomerInfoCardProps {
  customerInfo: CustomerInfo;
  editConfig?: { onEditPress: () => void; disable: boolean };
}

export function ViewCustomerInfoCard({ customerInfo, editConfig }: ViewCustomerInfoCardProps) {
  const { name, email, phoneNumber, zipCode } = customerInfo;
  const rows = [
    { header: 'Customer Name', value: name },
    { header: 'Email', value: email },
    { header: 'Phone', value: phoneNumber },
    { header: 'Zip', value: zipCode },
  ].filter(({ value }) => value);

  return (
    <ZudListCardWithHeader
      headerText="Customer Info"
      headerRight={editConfig && { iconName: 'pencil', onPress: editConfig.onEditPress, disabled: editConfig.disable }}
      items={rows}
      getKey={({ header }) => header}
      renderListLeft={({ header, value }) => (
        <ZudContainer flexShrink={1}>
          <ZudText.BodySm color="info">{header}</ZudText.BodySm>
          <ZudText.BodyMd color="text">{value}</ZudText.BodyMd>
        </ZudContainer>
      )}
    />
  );
}
