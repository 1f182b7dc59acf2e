import { FlatList, Platform } from 'react-native';
import type { UserLookupResult } from '@/attendant/lookup/UserLookupResult';
import { EBrandingImage, EConfigurableText } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useConfigurableText, useOnChange, useZudThemeContext } from '@/core';
import { useGetDeviceType, ZudContainer, ZudLoadingIndicator, ZudNoteCard, ZudSpacer, ZudText } from '@/ui';
import { MemberSearchResult } from './MemberSearchResult';

export interface MemberLookupListProps {
  onSelectMember: (member: UserLookupResult) => unknown;
  /** For callers who keep whom one has chosen. */
  selectedMember?: UserLookupResult;
  setSelectedMember?: (member: UserLookupResult | undefined) => void;
  hideResultOnClickArrow?: boolean;
}

interface MemberLookupSearchResultsProps extends MemberLookupListProps {
  loading: boolean;
  isError: boolean;
  retry: () => unknown;
  /** Missing until somebody was looked for. */
  users?: UserLookupResult[];
  getKey: (member: UserLookupResult) => string;
  showVinNumber?: boolean;
  showRfidNumber?: boolean;
}

export function MemberLookupSearchResults({
  loading,
  isError,
  retry,
  users,
  getKey,
  onSelectMember,
  selectedMember,
  setSelectedMember,
  hideResultOnClickArrow,
  showVinNumber,
  showRfidNumber,
}: MemberLookupSearchResultsProps) {
  const isSelected = (member: UserLookupResult) => member.external_id__c === selectedMember?.external_id__c;
  // Nobody goes on with a customer who is no longer shown.
  useOnChange(() => {
    if (selectedMember && !users?.some(isSelected)) setSelectedMember?.(undefined);
  }, [users]);

  const rfidLabel = useConfigurableText()(EConfigurableText.RfidTag) || undefined;
  if (loading) {
    return (
      <ZudContainer testID={TEST_IDS.MemberLookupLoading} padding={10}>
        <ZudLoadingIndicator testID={TEST_IDS.MemberLookupLoadingIndicator} />
      </ZudContainer>
    );
  }
  if (isError) {
    return (
      <ZudNoteCard
        colorType="error"
        icon="alert"
        body="We could not look for customers. Please check your connection and try again."
        callToAction={{ message: 'Try again', action: retry }}
      />
    );
  }
  if (!users) return null;
  if (!users.length) return <NobodyFound />;

  return (
    // The page or dialog around it scrolls: below the fields for a plate low phones have no room for a list of its own.
    <FlatList
      testID={TEST_IDS.MemberLookupSearchResults}
      data={users}
      keyExtractor={getKey}
      scrollEnabled={false}
      // Browsers measure its place wrongly once the page has scrolled, and would leave rows out.
      disableVirtualization={Platform.OS === 'web'}
      keyboardShouldPersistTaps="handled"
      style={{ padding: 8, paddingBottom: 24 }}
      ItemSeparatorComponent={Gap}
      renderItem={({ item }) => (
        <MemberSearchResult
          member={item}
          isSelected={isSelected(item)}
          hideOnClickArrow={hideResultOnClickArrow}
          showVinNumber={showVinNumber}
          showRfidNumber={showRfidNumber}
          rfidLabel={rfidLabel}
          handlePress={() => {
            setSelectedMember?.(item);
            return onSelectMember(item);
          }}
        />
      )}
    />
  );
}

const Gap = () => <ZudSpacer height={12} />;

function NobodyFound() {
  const { uri } = useZudThemeContext().images[EBrandingImage.AttendantModeNoMemberResults];
  const { width } = useGetDeviceType();
  return (
    <ZudContainer testID={TEST_IDS.MemberLookupNoResults} alignItems="center" gap={4} paddingTop={4}>
      <ZudText.CaptionMd color="info">SEARCH RESULTS</ZudText.CaptionMd>
      {!!uri && <EkAutoScaledImage source={{ uri }} width={Math.min(width / 2, 240)} />}
      <ZudText.BodyMd color="text" accessibilityLiveRegion="polite">
        No results found
      </ZudText.BodyMd>
    </ZudContainer>
  );
}
