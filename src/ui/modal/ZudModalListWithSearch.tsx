import { useState } from 'react';
import { TEST_IDS } from '@/core';
import { ZudTextInput } from '@/ui/inputs/ZudTextInput';
import { useGetDeviceType } from '@/ui/layout/useGetDeviceType';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudClickableList, type ZudClickableListItem } from '@/ui/lists/ZudClickableList';
import { ZudText } from '@/ui/text/ZudText';
import { ZudModal } from './ZudModal';
import { ZudModalHeader } from './ZudModalHeader';

type ZudModalListWithSearchProps<Item extends ZudClickableListItem> = {
  visible: boolean;
  onClose: () => void;
  items: Item[];
  onClick: (item: Item) => void;
  inputPlaceHodler?: string;
  noResultsText?: string;
  headerTextTablet?: string;
};

/** Picks one entry of a long list by a part of its label. */
export function ZudModalListWithSearch<Item extends ZudClickableListItem>({
  visible,
  onClose,
  items,
  onClick,
  inputPlaceHodler,
  noResultsText,
  headerTextTablet,
}: ZudModalListWithSearchProps<Item>) {
  const { isTablet } = useGetDeviceType();
  const [searchText, setSearchText] = useState('');
  const shown = items.filter(({ label }) => label.toLowerCase().includes(searchText.toLowerCase()));
  // The search takes its part of it.
  const height = isTablet ? 'extra-large' : 'large';

  return (
    <ZudModal
      visible={visible}
      onDismiss={onClose}
      accessibilityLabel={headerTextTablet || inputPlaceHodler || 'Search'}
      width={isTablet ? 'large' : 'medium'}
      minHeight={height}
      maxHeight={height}
      customHeader={
        <ZudContainer
          testID={TEST_IDS.ZudModalListWithSearch_ZudContainer_Inputs}
          paddingTop={6}
          paddingHorizontal={6}
          gap={4}
        >
          {isTablet && headerTextTablet && <ZudModalHeader titleText={headerTextTablet} onClose={onClose} />}
          <ZudTextInput
            label={inputPlaceHodler || 'Search'}
            accessibilityLabel="Search input"
            iconLeft={{ name: 'magnify', color: 'primary' }}
            value={searchText}
            onChangeText={setSearchText}
          />
        </ZudContainer>
      }
    >
      {shown.length ? (
        <ZudClickableList accessibilityLabel="Filtered items list" showDivider items={shown} onClick={onClick} />
      ) : (
        <ZudContainer
          testID={TEST_IDS.ZudModalListWithSearch_ZudContainer_NoResults}
          height={200}
          alignItems="center"
          justifyContent="center"
        >
          <ZudText.BodyMd align="center">{noResultsText || 'No items found'}</ZudText.BodyMd>
        </ZudContainer>
      )}
    </ZudModal>
  );
}
