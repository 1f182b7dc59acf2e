import type { FieldValues } from 'react-hook-form';
import { FormComponent } from '@/ui';
import { MemberLookUpBase, type MemberLookUpBaseProps } from './MemberLookUpBase';

interface MemberLookUpTunnelProps
  extends Pick<
    MemberLookUpBaseProps,
    'onSelectMember' | 'selectedMember' | 'setSelectedMember' | 'defaultMemberEmailNameOrPhone'
  > {
  /** Gets what was typed when the lookup goes. */
  setUserInfoSearchValueOnUnMount: (values: FieldValues) => void;
}

/** The lookup within a dialog, which scrolls it, in a form of its own. */
export function MemberLookUpTunnel({ setUserInfoSearchValueOnUnMount, ...lookup }: MemberLookUpTunnelProps) {
  return (
    <FormComponent setValuesOnUnMount={setUserInfoSearchValueOnUnMount}>
      <MemberLookUpBase {...lookup} hideResultOnClickArrow />
    </FormComponent>
  );
}
