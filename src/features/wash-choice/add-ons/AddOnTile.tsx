import { toCents, toDollars } from '@/common';
import { MenuImage } from '@/features/wash-choice/MenuImage';
import { BodyMd, BodyXsm, EkRichText, ZudContainer, ZudImage, ZudPressableCard } from '@/ui';
import type { AddOnTileData } from './useAddOnTiles';

interface AddOnTileProps {
  tile: AddOnTileData;
  onSelect: (id: number, selected: boolean) => void;
}

export function AddOnTile({ tile, onSelect }: AddOnTileProps) {
  const { id, name, selected, included, disabled, fullImage } = tile;
  const price = included ? 'Included' : toDollars(toCents(tile.price));

  return (
    <ZudPressableCard
      fullHeight={!fullImage}
      padding={0}
      isSelected={selected}
      // A picture doesn't say that the add-on is included.
      disabled={included ? !!fullImage : disabled}
      accessibilityLabel={`${name}, ${price}`}
      onPress={included ? undefined : () => onSelect(id, !selected)}
    >
      <MenuImage uri={fullImage} fallback={<TileContent tile={tile} price={price} />} />
    </ZudPressableCard>
  );
}

function TileContent({ tile, price }: { tile: AddOnTileData; price: string }) {
  const { name, displayTileImage, displayTileText, description } = tile;
  return (
    <ZudContainer flex={1} flexDirection="row" gap={4} padding={4}>
      {!!displayTileImage && <ZudImage uri={displayTileImage} noImageIcon="car-wash" width={60} height={60} />}
      {!!displayTileText && (
        <ZudContainer width={60}>
          <BodyXsm color="black" fontWeight="bold">
            {displayTileText}
          </BodyXsm>
        </ZudContainer>
      )}
      <ZudContainer flex={1} gap={1}>
        <ZudContainer flexDirection="row" justifyContent="space-between" gap={2}>
          <BodyMd color="black" fontWeight="bold" style={{ flexShrink: 1 }}>
            {name}
          </BodyMd>
          <BodyMd color="primary" fontWeight="bold">
            {price}
          </BodyMd>
        </ZudContainer>
        <EkRichText html={description} />
      </ZudContainer>
    </ZudContainer>
  );
}
