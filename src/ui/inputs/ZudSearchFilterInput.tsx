import { type ReactNode, useState } from 'react';
import { ZudIconButton } from '@/ui/buttons/ZudIconButton';
import { ZudCheckbox } from '@/ui/choices/ZudCheckbox';
import { ZudContainer } from '@/ui/layout/ZudContainer';
import { ZudDivider } from '@/ui/layout/ZudDivider';
import { ZudModal } from '@/ui/modal/ZudModal';
import { ZudPill } from '@/ui/pills/ZudPill';
import { ZudText } from '@/ui/text/ZudText';
import { ZudTextInput, type ZudTextInputProps } from './ZudTextInput';

type ZudSearchFilterInputProps<Option> = ZudTextInputProps & {
  filter?: ZudSearchFilter<Option>;
  modalHeader?: string;
};

export type ZudSearchFilter<Option> = {
  filterOptions: readonly (Option & ZudSearchFilterOption)[];
  getOptionKey: (option: Option) => string | number;
  getOptionLabel: (option: Option) => string;
  getOptionIcon?: (option: Option) => string;
  /** Gets the applied options whenever they change. */
  onFilterChange: (options: Option[]) => void;
};

export type ZudSearchFilterOption = {
  /** Whether the option is applied from the start. */
  isSelected?: boolean;
};

/** A search field, with a dialog of options to filter by when there are any. */
export function ZudSearchFilterInput<Option>({
  filter,
  placeholder = 'Search',
  modalHeader = 'Filter',
  ...props
}: ZudSearchFilterInputProps<Option>) {
  const field = <ZudTextInput placeholder={placeholder} iconRight={{ name: 'magnify' }} {...props} />;
  return filter ? (
    <Filtered filter={filter} modalHeader={modalHeader}>
      {field}
    </Filtered>
  ) : (
    field
  );
}

type FilteredProps<Option> = { filter: ZudSearchFilter<Option>; modalHeader: string; children: ReactNode };

function Filtered<Option>({ filter, modalHeader, children }: FilteredProps<Option>) {
  const { filterOptions, getOptionKey, getOptionLabel, getOptionIcon, onFilterChange } = filter;
  const [isOpen, setIsOpen] = useState(false);
  const [applied, setApplied] = useState<Option[]>(() => filterOptions.filter(option => option.isSelected));
  const [checked, setChecked] = useState(applied);
  const [isAllSelected, setIsAllSelected] = useState(false);

  const without = (removed: Option) => checked.filter(option => getOptionKey(option) !== getOptionKey(removed));
  const check = (options: Option[]) => {
    setChecked(options);
    if (!options.length) setIsAllSelected(false);
  };
  const apply = (options: Option[]) => {
    setApplied(options);
    onFilterChange(options);
  };

  return (
    <ZudContainer fullWidth gap={2}>
      {/* Below the field there is room for what is wrong with it. */}
      <ZudContainer flexDirection="row" alignItems="flex-start" gap={4}>
        <ZudContainer flex={1}>{children}</ZudContainer>
        <ZudIconButton
          icon="filter-outline"
          accessibilityLabel={modalHeader}
          buttonType="outlined"
          colorType="primary"
          size="md"
          onPress={() => setIsOpen(true)}
        />
      </ZudContainer>
      <ZudContainer flexDirection="row" flexWrap="wrap" gap={2}>
        {applied.map(option => (
          <ZudPill key={getOptionKey(option)} colorType="white" shade="medium" size="sm" rounded>
            <ZudText.BodySm color="primary" style={{ flexShrink: 1 }}>
              {getOptionLabel(option)}
            </ZudText.BodySm>
            <ZudIconButton
              icon="close"
              accessibilityLabel={`Remove ${getOptionLabel(option)}`}
              buttonType="text"
              colorType="primary"
              size="sm"
              onPress={() => {
                const remaining = without(option);
                check(remaining);
                apply(remaining);
              }}
            />
          </ZudPill>
        ))}
      </ZudContainer>
      <ZudModal
        visible={isOpen}
        width="large"
        header={{ titleText: modalHeader, onClose: () => setIsOpen(false) }}
        actionsConfig={{
          actions: [
            {
              label: 'Filter',
              mode: 'principal-action',
              onPress: () => {
                apply(checked);
                setIsOpen(false);
              },
            },
          ],
        }}
      >
        <ZudCheckbox
          label="Select all"
          padding={ROW_PADDING}
          isSelected={isAllSelected}
          onChange={isSelected => {
            setIsAllSelected(isSelected);
            setChecked(isSelected ? [...filterOptions] : []);
          }}
        />
        <ZudDivider />
        {filterOptions.map(option => {
          const others = without(option);
          return (
            <ZudCheckbox
              key={getOptionKey(option)}
              label={getOptionLabel(option)}
              labelIcon={getOptionIcon?.(option)}
              padding={ROW_PADDING}
              isSelected={others.length < checked.length}
              onChange={isSelected => check(isSelected ? [...checked, option] : others)}
            />
          );
        })}
      </ZudModal>
    </ZudContainer>
  );
}

const ROW_PADDING = 7;
