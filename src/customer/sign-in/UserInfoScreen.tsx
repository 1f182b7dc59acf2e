import { use, useState } from 'react';
import { EConfigurableText, EEndpointType } from '@/common';
import {
  ApiContext,
  AuthContext,
  CREATE_IDENTITY_ENDPOINT,
  TEST_IDS,
  UPDATE_CURRENT_USER_ENDPOINT,
  useConfigurableText,
  type ZudUserContextRecord,
} from '@/core';
import { ensureDeviceKey } from '@/features/notifications/deviceKeys';
import { PreNavHeader } from '@/features/sign-in/PreNavHeader';
import { SignInLayout } from '@/features/sign-in/SignInLayout';
import { NeedAssistanceComponent } from '@/features/support/NeedAssistanceComponent';
import { createRandomId } from '@/sdk/random-id';
import { FormComponent } from '@/ui';
import { ForceLoading } from './ForceLoading';
import { type UserInfo, type UserInfoBody, UserInfoForm, type UserInfoValues } from './UserInfoForm';

interface UserInfoScreenProps {
  user?: UserInfo | null;
  /** What was typed when the user's details could not be saved. */
  unsavedValues?: UserInfoValues;
  /** Called without a context, but with what was typed, when the user's details could not be saved. */
  onMobileUserCreate: (context?: ZudUserContextRecord, unsavedValues?: UserInfoValues) => unknown;
}

/** Asks for what the platform doesn't know yet of someone who has signed in, and registers this device. */
export function UserInfoScreen({ user, unsavedValues, onMobileUserCreate }: UserInfoScreenProps) {
  const { authUser, logOut } = use(AuthContext);
  const { accountIdHeader, post } = use(ApiContext);
  const configurableText = useConfigurableText();
  const [submitting, setSubmitting] = useState(false);
  const name = user?.name ? ` ${user.name}` : '';

  const leave = () =>
    logOut().catch(() => {
      // Reported, and the user is still signed in.
    });

  /** The platform takes the e-mail of a new user from the sign-in. */
  const email = user?.email__c ?? authUser?.email;

  const createOrUpdate = async (fields: UserInfoBody) => {
    const path = user?.external_id__c ? UPDATE_CURRENT_USER_ENDPOINT : CREATE_IDENTITY_ENDPOINT;
    const device_registration_id__c = await getRegistrationId(email);
    const body = { ...fields, device_registration_id__c };
    await onMobileUserCreate(await post<ZudUserContextRecord>(EEndpointType.Public, path, body));
  };

  const save = (fields: UserInfoBody, values: UserInfoValues) => {
    setSubmitting(true);
    return createOrUpdate(fields)
      .catch(() => onMobileUserCreate(undefined, values))
      .finally(() => setSubmitting(false));
  };

  return (
    <>
      {submitting && <ForceLoading />}
      <PreNavHeader title="User Information" backAction={leave} />
      <SignInLayout
        heading={configurableText(EConfigurableText.UserInfoFormHeader).replace('[Name]', () => name)}
        subheading={configurableText(EConfigurableText.UserInfoFormSubHeader)}
        support={<NeedAssistanceComponent />}
        testIDs={{
          banner: TEST_IDS.UserInfoScreen_EkBanner,
          heading: TEST_IDS.UserInfoScreen_EkTextBold_DynamicHeader,
          subheading: TEST_IDS.UserInfoScreen_EkText_UserInfoFormSubheaderDyn,
        }}
      >
        {accountIdHeader && (
          <FormComponent defaultValues={unsavedValues}>
            <UserInfoForm user={user} handleCreateOrUpdateUser={save} />
          </FormComponent>
        )}
      </SignInLayout>
    </>
  );
}

/** Nobody is kept from signing up by a device that can't keep its key. */
async function getRegistrationId(email?: string) {
  return email ? ensureDeviceKey(email).catch(() => createRandomId()) : createRandomId();
}
