import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useZudTheme } from '@/core';
import { EkIconButton, EkText, ZudCard } from '@/ui';
import type { UserToAdd } from './UserToAdd';

interface UserCardProps {
  user: UserToAdd;
  onDelete: () => void;
  onEdit: () => void;
}

export function UserCard({ user: { name, email }, onDelete, onEdit }: UserCardProps) {
  const { colors } = useZudTheme();

  return (
    <ZudCard flexDirection="row" alignItems="center" paddingLeft={16} paddingVertical={4}>
      <View testID={TEST_IDS.AsUserCard_View_TxtContainer} style={styles.texts}>
        <EkText.Bold size={16} numberOfLines={1}>
          {name}
        </EkText.Bold>
        <EkText testID={TEST_IDS.AsUserCard_EkText_Email} numberOfLines={1}>
          {email}
        </EkText>
      </View>
      <EkIconButton
        testID={TEST_IDS.AsUserCard_IconButton_Trash}
        icon="trash-can-outline"
        iconColor={colors.primary}
        accessibilityLabel={`Remove ${name}`}
        onPress={onDelete}
      />
      <EkIconButton
        testID={TEST_IDS.AsUserCard_IconButton_Pencil}
        icon="pencil-outline"
        iconColor={colors.primary}
        accessibilityLabel={`Edit ${name}`}
        onPress={onEdit}
      />
    </ZudCard>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
