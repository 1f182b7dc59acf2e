import { useState } from 'react';
import type { CreateCustomerConfig } from '@/attendant/new-customer/CreateCustomerConfig';
import { useAttendantWizardContext } from '@/attendant/wizard/AttendantWizardContext';
import { ECheckoutStatus } from '@/attendant/wizard/ECheckoutStatus';
import { useIsFocusedEffect } from '@/ui';
import { CustomerInfo } from './CustomerInfo';
import { ECreateCustomerView } from './ECreateCustomerView';
import { EditEmail } from './EditEmail';
import { SendTextMessage } from './SendTextMessage';
import { ViewCustomerInfo } from './ViewCustomerInfo';

const { EditCustomerInfo, SendText, ViewCustomerInfo: Summary, EditEmail: Email } = ECreateCustomerView;

/** Takes somebody down in several steps. Whoever comes back begins where most is known. */
export function MultiStepCreateCustomer(config: Omit<CreateCustomerConfig, 'quickSignUp'>) {
  const { customerInfo, checkoutStatus } = useAttendantWizardContext();
  const getStart = () => {
    if (checkoutStatus === ECheckoutStatus.User) return Summary;
    return customerInfo.email && customerInfo.phoneNumber ? Email : EditCustomerInfo;
  };
  const [currentView, setCurrentView] = useState(getStart);
  const [timeTextSent, setTimeTextSent] = useState<string>();
  useIsFocusedEffect(() => setCurrentView(getStart()));

  switch (currentView) {
    case EditCustomerInfo:
      return <CustomerInfo config={config.editCustomerInfo} {...{ setCurrentView, setTimeTextSent }} />;
    case SendText:
      return <SendTextMessage config={config.sendText} {...{ timeTextSent, setCurrentView }} />;
    case Email:
      return <EditEmail config={config.editEmail} setCurrentView={setCurrentView} />;
    case Summary:
      return <ViewCustomerInfo config={config.viewCustomerInfo} customerInfo={customerInfo} />;
  }
}
