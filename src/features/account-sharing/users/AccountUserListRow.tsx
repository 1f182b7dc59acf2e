import { Image, StyleSheet, View } from 'react-native';
import { EBrandingImage } from '@/common';
import { type AccountUser, TEST_IDS, useZudTheme, useZudThemeContext } from '@/core';
import { EkIconButton, EkText } from '@/ui';
import { AsAccountPill } from './AsAccountPill';

export interface AccountUserListRowProps {
  user: AccountUser;
  onDelete: (user: AccountUser) => void;
  primaryAccountHolder: AccountUser;
  disableRemoveUser: boolean;
  getShouldHideRemoveUser: (user: AccountUser) => boolean;
}

export function AccountUserListRow({
  user,
  onDelete,
  primaryAccountHolder,
  disableRemoveUser,
  getShouldHideRemoveUser,
}: AccountUserListRowProps) {
  const { colors } = useZudTheme();
  const { images } = useZudThemeContext();
  const { name, email__c } = user.mobileUser;
  const isPrimary = user.external_id__c === primaryAccountHolder.external_id__c;
  const { uri } = images[isPrimary ? EBrandingImage.LinkedPrimAcct : EBrandingImage.LinkedSubAcct];

  return (
    <View style={styles.row}>
      {!!uri && <Image testID={TEST_IDS.AccountUsersList_View_Img} source={{ uri }} style={styles.image} />}
      <View style={styles.texts}>
        <EkText.Bold testID={TEST_IDS.AccountUsersListRow_EkTextBold_UserName} size={16} numberOfLines={1}>
          {name}
        </EkText.Bold>
        <EkText testID={TEST_IDS.AccountUserListRow_EkText_Email} numberOfLines={1}>
          {email__c}
        </EkText>
        <AsAccountPill isPrimary={isPrimary} />
      </View>
      {!getShouldHideRemoveUser(user) && (
        <View testID={TEST_IDS.AccountUserListRow_View_BtnWrap}>
          <EkIconButton
            testID={TEST_IDS.AccountUserListRow_EkIconButton_RemoveUser}
            icon="trash-can"
            iconColor={colors.primary}
            accessibilityLabel={`Remove ${name || email__c}`}
            disabled={disableRemoveUser}
            onPress={() => onDelete(user)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  image: { width: 48, height: 48, resizeMode: 'contain' },
  texts: { flex: 1, gap: 4 },
});
