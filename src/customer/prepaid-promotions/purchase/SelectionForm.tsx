import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '@/common';
import type { PrepaidPromotion } from '@/features/prepaid-promotions/PrepaidPromotion';
import type { SelectionItem } from '@/features/prepaid-promotions/PrepaidPromotionContext';
import {
  FormComponent,
  useGetDeviceType,
  ZudActionButtonFooter,
  ZudContainer,
  ZudFormSelectInput,
  ZudFormTextInput,
  ZudImage,
  ZudKeyboardAwareScrollView,
  ZudText,
} from '@/ui';
import { useValidateQuantity } from './useValidateQuantity';

interface SelectionFormProps<Value> {
  promotion: PrepaidPromotion;
  /** Of the field that holds the choice. */
  name: 'wash_type' | 'plan';
  label: string;
  options: SelectionItem<Value>[];
  /** What was chosen before. */
  held?: { key: number; promotionQuantity: number };
  /** In dollars. */
  getPrice: (value: Value, promotionQuantity: number) => number | undefined;
  onSubmit: (value: Value, promotionQuantity: number) => void;
}

/** A choice, how often it is bought, and what that costs. */
export function SelectionForm<Value>(props: SelectionFormProps<Value>) {
  const { name, held } = props;
  return (
    <FormComponent
      defaultValues={{ [name]: held?.key ?? null, promotionQuantity: held ? String(held.promotionQuantity) : '' }}
    >
      <Fields {...props} />
    </FormComponent>
  );
}

function Fields<Value>({ promotion, name, label, options, getPrice, onSubmit }: SelectionFormProps<Value>) {
  const { detail_image_url, name: promotionName, sub_title } = promotion.prepaidPromotionDetail;
  const { isTablet } = useGetDeviceType();
  const { validateQuantity, requireCheck } = useValidateQuantity();
  const [key, enteredQuantity] = useWatch({ name: [name, 'promotionQuantity'] });

  const chosen = options.find(option => option.key === key);
  const quantity = readQuantity(enteredQuantity);
  const price = chosen && quantity ? getPrice(chosen.value, quantity) : undefined;

  return (
    <View style={styles.screen}>
      <ZudKeyboardAwareScrollView keyboardDismissMode="on-drag">
        <View style={styles.content}>
          <View style={isTablet ? styles.smallImage : undefined}>
            <ZudImage uri={detail_image_url} aspectRatio={1.8} borderRadius="none" noImageIcon="image" />
          </View>
          <ZudContainer padding={4} gap={2}>
            <ZudContainer gap={1}>
              <ZudText.BodyXl fontWeight="bold" color="black" role="heading">
                {promotionName}
              </ZudText.BodyXl>
              {!!sub_title && <ZudText.BodyMd color="info">{sub_title}</ZudText.BodyMd>}
            </ZudContainer>
            <ZudFormSelectInput
              name={name}
              label={label}
              items={options.map(option => ({ label: option.label, value: option.key }))}
              watchDefaultValue={false}
              rules={{ required: true }}
            />
            <ZudFormTextInput
              name="promotionQuantity"
              label="Promotion Quantity"
              keyboardType="phone-pad"
              watchDefaultValue={false}
              rules={{
                required: true,
                pattern: { value: /^\d+$/, message: 'Must be a positive number' },
                validate: text => validateQuantity(readQuantity(text)),
              }}
            />
          </ZudContainer>
        </View>
      </ZudKeyboardAwareScrollView>
      <ZudActionButtonFooter
        actions={[
          {
            label: 'next',
            mode: 'principal-action',
            submitButtonConfig: {
              checkIsDirty: false,
              disabled: !chosen || !quantity,
              submitFormAction: () => chosen && quantity && requireCheck() && onSubmit(chosen.value, quantity),
            },
          },
        ]}
      >
        {!!price && price > 0 && (
          <ZudContainer flexDirection="row" alignItems="center" justifyContent="space-between" height={40}>
            <ZudText.BodyMd fontWeight="bold" color="black">
              Calculated Price
            </ZudText.BodyMd>
            <ZudContainer flexDirection="row" alignItems="center" gap={1}>
              <ZudText.BodyMd fontWeight="bold" color="black">
                {formatCurrency(price)}
              </ZudText.BodyMd>
              <ZudText.BodySm color="grayDark">plus tax</ZudText.BodySm>
            </ZudContainer>
          </ZudContainer>
        )}
      </ZudActionButtonFooter>
    </View>
  );
}

const readQuantity = (text: string) => (/^\d+$/.test(text) ? Number(text) : undefined);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { width: '100%', maxWidth: 720, alignSelf: 'center' },
  // On a tablet the fields would else lie below the edge.
  smallImage: { width: 260, alignSelf: 'center' },
});
