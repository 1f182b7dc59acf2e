import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { useZudContainerStyles, type ZudContainerStyleProps } from '@/ui/layout/useZudContainerStyles';

type ZudFlatListProps<Item> = FlatListProps<Item> & {
  ref?: Ref<FlatList<Item>>;
  containerProps?: ZudContainerStyleProps;
  contentContainerProps?: ZudContainerStyleProps;
  columnWrapperProps?: ZudContainerStyleProps;
  listHeaderComponentProps?: ZudContainerStyleProps;
  listFooterComponentProps?: ZudContainerStyleProps;
};

/** A list that renders its rows as they come into view, laid out with container properties. */
export function ZudFlatList<Item>({
  containerProps,
  contentContainerProps,
  columnWrapperProps,
  listHeaderComponentProps,
  listFooterComponentProps,
  ...list
}: ZudFlatListProps<Item>) {
  return (
    <FlatList
      {...list}
      {...useStyleProp('style', containerProps)}
      {...useStyleProp('contentContainerStyle', contentContainerProps)}
      {...useStyleProp('columnWrapperStyle', columnWrapperProps)}
      {...useStyleProp('ListHeaderComponentStyle', listHeaderComponentProps)}
      {...useStyleProp('ListFooterComponentStyle', listFooterComponentProps)}
    />
  );
}

// Without properties the list keeps its own style: it refuses one for columns when it has a single one.
function useStyleProp(name: keyof FlatListProps<unknown>, props?: ZudContainerStyleProps) {
  const { container } = useZudContainerStyles(props ?? {});
  return props && { [name]: container };
}
