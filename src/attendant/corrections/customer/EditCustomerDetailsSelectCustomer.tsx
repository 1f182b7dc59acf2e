import { useState } from 'react';
import type { FieldValues } from 'react-hook-form';
import { EEditCustomerDetailsView } from '@/attendant/corrections/EEditCustomerDetailsView';
import { useListStyle } from '@/attendant/corrections/useListStyle';
import { MemberLookUpTunnel } from '@/attendant/lookup/MemberLookUpTunnel';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { RadioButtonPicker, SheetScrollView, ZudActionButton, ZudContainer } from '@/ui';
import { useCorrectCustomerContext } from './CorrectCustomerContext';

interface SelectCustomerProps {
  setCurrentView: (view: EEditCustomerDetailsView) => void;
  setUserInfoSearchValueOnUnMount: (values: FieldValues) => void;
  defaultMemberEmailNameOrPhone?: string;
}

/** Whose the car is instead: somebody who is known, or a guest. */
export function EditCustomerDetailsSelectCustomer({ setCurrentView, ...lookup }: SelectCustomerProps) {
  const { setSelectedUser } = useCorrectCustomerContext();
  const [isGuest, setIsGuest] = useState(false);
  const [member, setMember] = useState<UserLookupResult>();
  const listStyle = useListStyle();

  const goOn = () => {
    if (isGuest) {
      setCurrentView(EEditCustomerDetailsView.ChangeUserToGuestEnterLicensePlate);
    } else if (member) {
      setSelectedUser(member, { hideGuestVehicle: false });
      setCurrentView(EEditCustomerDetailsView.SelectVehicleIncorrectCustomer);
    }
  };

  return (
    <ZudContainer gap={4} flexShrink={1}>
      <SheetScrollView
        style={isGuest ? undefined : listStyle}
        contentContainerStyle={{ gap: 16 }}
        keyboardDismissMode="on-drag"
      >
        <RadioButtonPicker
          flexDirection="row"
          value={isGuest ? 1 : 0}
          items={CHOICES}
          onChange={value => setIsGuest(value === 1)}
        />
        {!isGuest && (
          <MemberLookUpTunnel
            {...lookup}
            selectedMember={member}
            setSelectedMember={setMember}
            onSelectMember={setMember}
          />
        )}
      </SheetScrollView>
      <ZudActionButton label="Next" mode="principal-action" disabled={!isGuest && !member} onPress={goOn} />
    </ZudContainer>
  );
}

const CHOICES = [
  { label: 'Existing Customer', value: 0 },
  { label: 'Guest', value: 1 },
];
