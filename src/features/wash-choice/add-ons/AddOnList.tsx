import { WashSelectionFooterSpace } from '@/features/wash-choice/WashSelectionFooter';
import { BodyLg, useGetDeviceType, ZudContainer, ZudDivider, ZudScrollContainer } from '@/ui';
import { AddOnTile } from './AddOnTile';
import type { AddOnTileData } from './useAddOnTiles';

interface AddOnListProps {
  addOns: AddOnTileData[];
  onPress: (id: number, selected: boolean) => void;
  header?: string;
}

/** The add-ons under their headings, and then those without one. */
export function AddOnList({ addOns, onPress, header }: AddOnListProps) {
  const { headed, others } = groupByCategory(addOns);

  return (
    <ZudScrollContainer padding={4} gap={4}>
      {!!header && (
        <BodyLg color="black" fontWeight="bold" align="center" role="heading">
          {header}
        </BodyLg>
      )}
      {headed.map(([category, tiles]) => (
        <ZudContainer key={category} gap={3}>
          <BodyLg color="black" fontWeight="bold" role="heading">
            {category}
          </BodyLg>
          <ZudDivider />
          <AddOnGrid addOns={tiles} onPress={onPress} />
        </ZudContainer>
      ))}
      {headed.length > 0 && others.length > 0 && <ZudDivider />}
      <AddOnGrid addOns={others} onPress={onPress} />
      <WashSelectionFooterSpace />
    </ZudScrollContainer>
  );
}

function AddOnGrid({ addOns, onPress }: Pick<AddOnListProps, 'addOns' | 'onPress'>) {
  const { isTablet } = useGetDeviceType();
  return (
    <ZudContainer gap={4} columnsConfig={{ numColumns: isTablet ? 2 : 1, forceRespectColumns: true }}>
      {addOns.map(tile => (
        <AddOnTile key={tile.id} tile={tile} onSelect={onPress} />
      ))}
    </ZudContainer>
  );
}

function groupByCategory(addOns: readonly AddOnTileData[]) {
  const headed = new Map<string, AddOnTileData[]>();
  const others: AddOnTileData[] = [];
  for (const tile of addOns.toSorted((one, other) => placeOf(one) - placeOf(other))) {
    const category = tile.category?.trim();
    if (!category) others.push(tile);
    else headed.set(category, [...(headed.get(category) ?? []), tile]);
  }
  return { headed: [...headed], others };
}

const placeOf = ({ ordinal }: AddOnTileData) => ordinal ?? Number.MAX_SAFE_INTEGER;
