import type { SandboxData } from '@sandbox/data/createData';
import { inDays } from '@sandbox/data/inDays';
import { nextId } from '@sandbox/data/nextId';
import type { SandboxPrepaidPurchase, SandboxRecipient } from '@sandbox/data/prepaidPromotions';
import { found, Refusal } from '@sandbox/resources/Refusal';
import { storedWash } from '@sandbox/washes/walletWashes';
import { EErrorId, EProductCategory } from '@/common';
import type { PromotionDetail } from '@/features/prepaid-promotions/PrepaidPromotion';
import { describeInvoice } from './describeInvoice';
import { createInvoice, getPaidInvoice } from './invoices';

/** Whether somebody may buy the promotion so often, counting what they have. */
export function checkPurchaseLimit(
  data: SandboxData,
  { id, purchase_limit }: PromotionDetail,
  userId: string | undefined,
  quantity: number,
) {
  const quantityPreviouslyPurchased = data.prepaidPurchases
    .filter(purchase => purchase.detail.id === id && purchase.userId === userId)
    .reduce((sum, purchase) => sum + purchase.quantity, 0);
  return {
    success: !purchase_limit || quantity + quantityPreviouslyPurchased <= purchase_limit,
    purchaseLimit: purchase_limit,
    currentQuantity: quantity,
    quantityPreviouslyPurchased,
  };
}

interface PrepaidOrder extends Pick<SandboxPrepaidPurchase, 'userId' | 'detail' | 'quantity' | 'amount' | 'content'> {
  recipients: (Pick<SandboxRecipient, 'firstName' | 'lastName' | 'email' | 'quantity'> & { code?: string })[];
  /** The washes or plans that the recipients share. */
  toGiveOut: number;
  destination: string;
}

/** Drafts the invoice. What it is for goes with it, until it is paid. */
export function orderPrepaid(data: SandboxData, order: PrepaidOrder) {
  const { detail, userId, quantity, amount, content, recipients, toGiveOut, destination } = order;
  const limit = checkPurchaseLimit(data, detail, userId, quantity);
  if (!limit.success) {
    throw new Refusal(EErrorId.PrepaidPromotionPurchaseLimit, 'That is more than may be bought.', 400, limit);
  }
  const givenOut = recipients.reduce((sum, recipient) => sum + recipient.quantity, 0);
  if (givenOut !== toGiveOut) {
    throw new Refusal('BAD_REQUEST', `${givenOut} of ${toGiveOut} washes or plans are given out.`);
  }

  const type = 'washTypeId' in content ? EProductCategory.PrepaidWashPromotion : EProductCategory.PrepaidPlanPromotion;
  // The wallet keeps what it holds when it is the destination.
  const item = { type, label: detail.name, amount, metadata: { order: JSON.stringify(order) } };
  return describeInvoice(data, createInvoice(data, userId, [item], { usesWallet: destination === 'stripe' }));
}

/** Hands over what is paid: the buyer has their own part at once, others get a code. Asked again, nobody gets more. */
export function completePrepaid(data: SandboxData, buyerId: string, invoiceId: string) {
  const invoice = getPaidInvoice(data, buyerId, invoiceId);
  if (data.prepaidPurchases.some(purchase => purchase.invoiceId === invoiceId)) return { invoiceId };

  const order = found(invoice.items[0]?.metadata?.order, 'NOT_FOUND', `Invoice ${invoiceId} was for something else.`);
  const purchase = createPurchase(data, invoiceId, JSON.parse(order));
  data.prepaidPurchases.push(purchase);
  const buyer = data.users.find(({ external_id__c }) => external_id__c === buyerId);
  for (const recipient of purchase.recipients) {
    const isBuyer = recipient.email.trim().toLowerCase() === buyer?.email__c.toLowerCase();
    if (isBuyer) loadPrepaid(data, buyerId, purchase, recipient);
  }
  return { invoiceId };
}

function createPurchase(
  { prepaidPurchases }: SandboxData,
  invoiceId: string,
  { recipients, toGiveOut: _, destination: __, ...order }: PrepaidOrder,
): SandboxPrepaidPurchase {
  const firstId = nextId(prepaidPurchases.flatMap(other => other.recipients));
  return {
    ...order,
    id: nextId(prepaidPurchases),
    invoiceId,
    completed: new Date().toISOString(),
    recipients: recipients.map((recipient, index) => ({
      ...recipient,
      id: firstId + index,
      code: recipient.code ?? `GIFT${firstId + index}`,
      redeemed_on: null,
      ...(recipient.code && { uses: { redeemed: 0, voided: 0, reserved: 0 } }),
    })),
  };
}

/** Puts a part of a purchase among what the user has yet to use. */
export function loadPrepaid(
  data: SandboxData,
  userId: string,
  { content, completed }: SandboxPrepaidPurchase,
  recipient: SandboxRecipient,
) {
  recipient.redeemed_on = new Date().toISOString();
  for (let count = 0; count < recipient.quantity; count++) {
    if ('washTypeId' in content) {
      data.storedWashes.push(storedWash(nextId(data.storedWashes), userId, content.washTypeId, 365));
    } else {
      data.prepaidPlans.push({ id: nextId(data.prepaidPlans), userId, purchased: completed, plan: content });
    }
  }
}

/** By which whatever is given out can be found. */
export const listCodes = ({ prepaidPurchases }: SandboxData) =>
  prepaidPurchases.flatMap(({ recipients }) => recipients.map(({ id, code }) => ({ id, code })));

/** What is left on a card that holds washes. */
export function getWashBookBalance({ prepaidPurchases, washTypes }: SandboxData, code: string) {
  for (const { content, recipients } of prepaidPurchases) {
    const card = recipients.find(recipient => recipient.code === code);
    if (!card || !('washTypeId' in content)) continue;
    const { redeemed, voided, reserved } = card.uses ?? { redeemed: 0, voided: 0, reserved: 0 };
    return {
      washTypeName: washTypes.find(({ id }) => id === content.washTypeId)?.name,
      originalBalance: card.quantity,
      redeemedCount: redeemed,
      voidedCount: voided,
      reservedCount: reserved,
      availableCount: card.quantity - redeemed - voided - reserved,
    };
  }
  return null;
}

/** The table that the customers' histories are read from. */
export function listPrepaidPurchases({ prepaidPurchases }: SandboxData) {
  return prepaidPurchases.map(({ id, userId, detail, quantity, amount, content, recipients, completed }) => {
    const parts = recipients.map(recipient => ({
      id: recipient.id,
      prepaidRecipientDetail: {
        id: recipient.id,
        recipient_name: [recipient.firstName, recipient.lastName].filter(Boolean).join(' '),
        recipient_email: recipient.email,
        quantity: recipient.quantity,
        created: completed,
        redeemed_on: recipient.redeemed_on,
      },
    }));
    const isWashBook = 'washTypeId' in content;
    return {
      id,
      promotion_name: detail.name,
      quantity,
      amount: amount / quantity,
      confirmation_code: `DUN-${1000 + id}`,
      created: completed,
      expiration_date: inDays(365, completed),
      purchaser_user_id: userId,
      purchaser_account_id: null,
      prepaidWashPurchase: isWashBook ? { id, prepaidWashRecipients: parts } : null,
      prepaidPlanPurchase: isWashBook ? null : { id, prepaidPlanRecipients: parts },
    };
  });
}
