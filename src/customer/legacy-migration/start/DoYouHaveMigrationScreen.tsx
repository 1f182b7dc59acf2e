import { useMigrationDynamicText } from '@/features/legacy-migration/member-lookup/useMigrationDynamicText';
import { MigrationPrompt } from './MigrationPrompt';

interface DoYouHaveMigrationScreenProps {
  confirm: () => unknown;
  reject: () => unknown;
}

/** Asks someone who has just signed up whether they are a member already. */
export function DoYouHaveMigrationScreen({ confirm, reject }: DoYouHaveMigrationScreenProps) {
  const { POS_MIGRATION_EXISTING_MEMBER_QUESTIONS } = useMigrationDynamicText();
  return <MigrationPrompt prompt={POS_MIGRATION_EXISTING_MEMBER_QUESTIONS} accept={confirm} reject={reject} />;
}
