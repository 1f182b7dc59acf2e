import { EBrandingImage, EConfigurableText } from '@/common';
import { useConfigurableText, useZudThemeContext } from '@/core';
import { useMigrationGlobalContextCustomerApp } from '@/customer/garage/migration/MigrationGlobalContextCustomerApp';
import { useMigrationNavigationHelpers } from '@/customer/legacy-migration/useMigrationNavigationHelpers';
import { EMigrationScreens } from '@/customer/routes/EMigrationScreens';
import type { MigrationParamList } from '@/customer/routes/MigrationParamList';
import { useUserContext } from '@/customer/user/UserContext';
import { MigrationMembershipLiveLookup } from '@/features/legacy-migration/live-lookup/MigrationMembershipLiveLookup';
import { useMigrationRouteParams } from '@/features/legacy-migration/useMigrationRouteParams';
import { ZudBrandImage, ZudContainer, ZudScrollContainer, ZudText } from '@/ui';

/** What customers looked for without success. They can correct it. */
export function MigrateMemberLiveLookupConfirmUserInfoUser() {
  const searched = useMigrationRouteParams<MigrationParamList[EMigrationScreens.MigrationLiveLookupUser]>();
  const { currentMobileUser } = useUserContext();
  const { isUserMigratedLoading } = useMigrationGlobalContextCustomerApp();
  const { navToScreen } = useMigrationNavigationHelpers();
  const text = useConfigurableText();
  const { images } = useZudThemeContext();
  const { MigrateSearchAccountNotFound } = EBrandingImage;

  return (
    <ZudScrollContainer flexGrow={1}>
      <ZudContainer alignItems="center" padding={4} gap={4}>
        {images[MigrateSearchAccountNotFound].uri && (
          <ZudBrandImage image={MigrateSearchAccountNotFound} width={250} aspectRatio={5 / 3} resizeMode="contain" />
        )}
        <ZudText.BodyXl fontWeight="bold" color="text" align="center" role="heading">
          {text(
            EConfigurableText.MigrationSupportNoMembershipFoundEndUserHeader,
            "Hmm... we couldn't find you but let's try a different way.",
          )}
        </ZudText.BodyXl>
        <ZudText.BodyMd color="info" align="center">
          {text(
            EConfigurableText.MigrationSupportNoMembershipFoundEndUserSubHeader,
            'Please confirm that the following information is correct.',
            'mayBeEmpty',
          )}
        </ZudText.BodyMd>
      </ZudContainer>
      <MigrationMembershipLiveLookup
        {...searched}
        lookupType="user"
        currentUser={currentMobileUser}
        isUserMigratedLoading={isUserMigratedLoading}
        onSuccess={posPlanId => navToScreen(EMigrationScreens.MembershipFound, { posPlanId })}
      />
    </ZudScrollContainer>
  );
}
