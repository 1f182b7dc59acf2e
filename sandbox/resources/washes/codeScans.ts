import { getWashBookBalance } from '@sandbox/billing/prepaidPurchases';
import type { SandboxPromoCode } from '@sandbox/billing/promoCodes';
import type { SandboxData } from '@sandbox/data/createData';
import { changeSession, findSession } from '@sandbox/lane/tunnelSessions';
import { post, type Resource } from '@sandbox/resources/Resource';
import { issueCode, setStatus } from '@sandbox/washes/washCodes';
import type { ScanAnswer, ScannedWashCode } from '@/attendant/codes/scan/ScanAnswer';
import {
  EMobileUserActivityStatusId,
  EPromoCodeDiscountType,
  EPromoCodeValidationStatus,
  EScanCodeType,
  EScanPromoCodeRedemptionType,
  EScanWashCodeResult,
} from '@/common';

const { Finished, Paid } = EMobileUserActivityStatusId;
const { AlreadyRedeemed, ReedemingAtWrongLocation, Success, WashBookZeroBalance, WashCodeBatchError } =
  EScanWashCodeResult;

/** Codes that customers bring to the staff at the lane. */
export const codeScans: Resource = [
  post(
    'user/codes/scan-code',
    { codeName: 'text', 'locationId?': 'text', timezoneOffset: 'number', 'tunnelSessionId?': 'text' },
    ({ data, body: { codeName, locationId, tunnelSessionId } }): ScanAnswer => {
      const wash =
        redeem(data, codeName, locationId, tunnelSessionId) ?? redeemCard(data, codeName, locationId, tunnelSessionId);
      if (wash) return { type: EScanCodeType.WashCode, data: wash };
      const promoCode = data.promoCodes.find(({ code }) => code === codeName.toUpperCase());
      return promoCode ? describePromoCode(data, promoCode) : { type: EScanCodeType.Invalid };
    },
  ),

  post('attendant/attendant-mode/exists-by-user-id', { userExtId: 'text' }, ({ data, body }) =>
    data.users.some(({ external_id__c }) => external_id__c === body.userExtId),
  ),
];

/** For the car at the lane the code is used at once. */
function redeem(
  data: SandboxData,
  codeName: string,
  locationId?: string | null,
  tunnelSessionId?: string | null,
): ScannedWashCode | undefined {
  const wash = data.activities.find(({ code }) => [code.name, code.scan_code_override].includes(codeName));
  if (!wash) return undefined;
  const { status_id, dunbrisk_location__r__external_id__c: site, code, external_id__c: activityId } = wash;
  if (status_id !== Paid) return { result: AlreadyRedeemed, code };
  if (site !== locationId) return { result: ReedemingAtWrongLocation, code };
  if (tunnelSessionId) {
    changeSession(data, findSession(data, tunnelSessionId), { activityId });
    setStatus(wash, Finished);
  }
  return { result: Success, code };
}

/** A card from a wash book pays for a wash each time. */
function redeemCard(
  data: SandboxData,
  cardCode: string,
  locationId?: string | null,
  tunnelSessionId?: string | null,
): ScannedWashCode | undefined {
  const purchase = data.prepaidPurchases.find(({ recipients }) => recipients.some(({ code }) => code === cardCode));
  const uses = purchase?.recipients.find(({ code }) => code === cardCode)?.uses;
  if (!purchase || !uses || !('washTypeId' in purchase.content) || !locationId) return undefined;
  if (!getWashBookBalance(data, cardCode)?.availableCount) return { result: WashBookZeroBalance };

  const { userId, vehicleId } = tunnelSessionId ? findSession(data, tunnelSessionId) : { ...purchase, vehicleId: null };
  const wash = issueCode(data, { userId, vehicleId, locationId, washTypeId: purchase.content.washTypeId });
  if (!wash) return { result: WashCodeBatchError };
  uses.redeemed += 1;
  return redeem(data, wash.code.name, locationId, tunnelSessionId);
}

function describePromoCode({ washTypes }: SandboxData, promoCode: SandboxPromoCode): ScanAnswer {
  const { code, coupon, refusal, washTypeIds, purchase } = promoCode;
  const { percent_off, amount_off } = coupon;
  const partial = percent_off ? EPromoCodeDiscountType.PartialPercentageOff : EPromoCodeDiscountType.DollarAmountOff;
  return {
    type: EScanCodeType.PromoCode,
    data: {
      status: refusal ?? EPromoCodeValidationStatus.Valid,
      canRedeemBeforeCheckout: purchase !== 'membership',
      code,
      discount: percent_off ? `${percent_off}% off` : `$${(amount_off ?? 0) / 100} off`,
      validFor: washTypes
        .filter(({ id }) => washTypeIds?.includes(id))
        .map(({ id, name }) => ({ washTypeId: id, name })),
      redemptionType: washTypeIds ? EScanPromoCodeRedemptionType.WashType : EScanPromoCodeRedemptionType.Invoice,
      expiration: null,
      discountType: percent_off === 100 ? EPromoCodeDiscountType.FullPercentageOff : partial,
      promotionalFormId: null,
    },
  };
}
