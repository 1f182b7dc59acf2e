import { useState } from 'react';
import { FlatList } from 'react-native';
import { EAttendantWizardScreens } from '@/attendant/routes/EAttendantWizardScreens';
import { useAttendantWizardNavigation } from '@/attendant/routes/useAttendantNavigation';
import { useOwnedState } from '@/core';
import { SomethingWentWrongScreen } from '@/features/support/SomethingWentWrongScreen';
import {
  EkRichText,
  useGetDeviceType,
  ZudContainer,
  ZudDivider,
  ZudImage,
  ZudModal,
  ZudSearchFilterInput,
  ZudSkeleton,
  ZudText,
} from '@/ui';
import { CartInfoActionCard } from './CartInfoActionCard';
import type { Merchandise } from './Merchandise';
import { MerchandiseCard, PICTURE } from './MerchandiseCard';
import { selectLines, sumUp } from './selectMerchandise';
import { useGetMerchandiseAtLocation } from './useGetMerchandiseAtLocation';

/** What the site sells beside washes. What was chosen stays while one looks at the cart. */
export function MerchandiseScreen() {
  const navigation = useAttendantWizardNavigation();
  const { merchandise, merchandiseCategories, loading, isError, retry } = useGetMerchandiseAtLocation();
  // Another site sells other things.
  const [quantities, setQuantities] = useOwnedState<Record<number, number>>(merchandise, {});
  const [searchText, setSearchText] = useState('');
  const [categoryIds, setCategoryIds] = useState<number[]>([]);
  const [shownDetails, setShownDetails] = useState<Merchandise>();

  if (isError && !merchandise) return <SomethingWentWrongScreen retry={retry} />;

  const lines = (merchandise ?? []).map(product => ({ ...product, quantity: quantities[product.id] ?? 0 }));
  const chosen = lines.filter(({ quantity }) => quantity > 0);

  return (
    <ZudContainer flex={1}>
      <ZudContainer padding={4}>
        <ZudSearchFilterInput
          value={searchText}
          onChangeText={setSearchText}
          filter={{
            filterOptions: merchandiseCategories,
            getOptionKey: ({ id }) => id,
            getOptionLabel: ({ value }) => value,
            onFilterChange: categories => setCategoryIds(categories.map(({ id }) => id)),
          }}
        />
      </ZudContainer>
      <FlatList
        data={selectLines(lines, searchText, categoryIds)}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={{ gap: 16, paddingHorizontal: 16, paddingBottom: 16 }}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={loading ? <LoadingCards /> : <NothingFound />}
        renderItem={({ item }) => (
          <MerchandiseCard
            merchandise={item}
            quantity={item.quantity}
            editMode={{
              onQuantityChange: quantity => setQuantities(present => ({ ...present, [item.id]: quantity })),
              onDetailsClick: () => setShownDetails(item),
            }}
          />
        )}
      />
      <ZudDivider />
      <CartInfoActionCard
        {...sumUp(lines)}
        navToCheckoutScreen={() =>
          navigation.navigate(EAttendantWizardScreens.MerchandiseCart, {
            merchandiseQuantityItems: chosen.map(({ id, quantity }) => ({ id, quantity })),
          })
        }
      />
      <Details product={shownDetails} onClose={() => setShownDetails(undefined)} />
    </ZudContainer>
  );
}

function Details({ product, onClose }: { product?: Merchandise; onClose: () => void }) {
  return (
    <ZudModal
      visible={!!product}
      onDismiss={onClose}
      width="large"
      header={{ titleText: 'Details', onClose }}
      padding={4}
      gap={4}
    >
      {product && (
        <>
          <ZudImage uri={product.image_url} width={PICTURE} height={PICTURE} resizeMode="cover" />
          <ZudText.BodyLg fontWeight="bold">{product.name}</ZudText.BodyLg>
          <EkRichText html={product.description} />
        </>
      )}
    </ZudModal>
  );
}

function LoadingCards() {
  const { isTablet } = useGetDeviceType();
  const height = isTablet ? 156 : 290;
  return (
    <ZudContainer gap={4}>
      <ZudSkeleton height={height} />
      <ZudSkeleton height={height} />
      <ZudSkeleton height={height} />
    </ZudContainer>
  );
}

export function NothingFound() {
  return (
    <ZudText.BodyMd align="center" style={{ padding: 24 }}>
      No items found
    </ZudText.BodyMd>
  );
}
