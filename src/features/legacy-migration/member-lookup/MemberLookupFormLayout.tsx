import type { PropsWithChildren } from 'react';
import { useController } from 'react-hook-form';
import { useDebouncedEffect } from '@/core';
import { EMemberLookupType } from '@/features/legacy-migration/EMemberLookupType';
import { ZudContainer } from '@/ui';
import { LicensePlateLookup } from './LicensePlateLookup';
import { type MemberLookupChip, MembershipLookupChips } from './MembershipLookupChips';
import { RFIDLookup } from './RFIDLookup';
import type { SetFormValue } from './SetFormValue';
import { UserInfoLookup } from './UserInfoLookup';
import { VinLookup } from './VinLookup';

/** One way to look for a member. */
export type MemberLookupOption =
  | Option<EMemberLookupType.AccountNumber, typeof RFIDLookup>
  | Option<EMemberLookupType.LicensePlate, typeof LicensePlateLookup>
  | Option<EMemberLookupType.VIN, typeof VinLookup>
  | Option<EMemberLookupType.UserInfo, typeof UserInfoLookup>;

interface Option<Name, Input extends (props: never) => unknown> {
  name: Name;
  inputConfig: Omit<Parameters<Input>[0], 'onChange'>;
  chipConfig: MemberLookupChip;
}

type MemberLookupFormLayoutProps = PropsWithChildren<{
  lookupOptions: MemberLookupOption[];
  /** The first option is chosen where it isn't offered. */
  defaultTab?: EMemberLookupType;
  /** Sets a value of the form around it, which holds the chosen way as its `type`. */
  onChange: SetFormValue;
}>;

/** Asks how to look for a member, and for what is needed. The search itself is up to the form around it. */
export function MemberLookupFormLayout({
  lookupOptions,
  defaultTab = EMemberLookupType.LicensePlate,
  onChange,
  children,
}: MemberLookupFormLayoutProps) {
  // As a field of its own it is part of what the form hands on.
  const { value: type } = useController({ name: 'type' }).field;
  const selected = lookupOptions.find(({ name }) => name === type);
  const names = lookupOptions.map(({ name }) => name);

  const chooseFirst = () => {
    const first = names.includes(defaultTab) ? defaultTab : names[0];
    if (first) onChange('type', first);
  };
  // A moment later: the form tells nobody of what is set before it stands.
  useDebouncedEffect(chooseFirst, [names.join()], 0);

  return (
    <ZudContainer gap={4}>
      {lookupOptions.length > 1 && (
        <MembershipLookupChips searchOptions={lookupOptions.map(({ chipConfig }) => chipConfig)} onChange={onChange} />
      )}
      {selected && <LookupInput option={selected} onChange={onChange} />}
      {children}
    </ZudContainer>
  );
}

function LookupInput({ option, onChange }: { option: MemberLookupOption; onChange: SetFormValue }) {
  switch (option.name) {
    case EMemberLookupType.AccountNumber:
      return <RFIDLookup {...option.inputConfig} onChange={onChange} />;
    case EMemberLookupType.LicensePlate:
      return <LicensePlateLookup {...option.inputConfig} onChange={onChange} />;
    case EMemberLookupType.VIN:
      return <VinLookup {...option.inputConfig} onChange={onChange} />;
    case EMemberLookupType.UserInfo:
      return <UserInfoLookup {...option.inputConfig} onChange={onChange} />;
  }
}
