import { useState } from 'react';
import { DynamicSql } from '@/common';
import { useDebouncedEffect } from '@/core';
import { useFetchDataDynamicCallback } from '@/ui';

type Outcome = 'free' | 'used' | 'failed';

/** Whether a card can still be sold. Missing until the server has said so of just this number. */
export function useCardNumberCheck(cardNumber: string): Outcome | undefined {
  const dynamic = useFetchDataDynamicCallback();
  const [outcomes, setOutcomes] = useState<Record<string, Outcome>>({});

  useDebouncedEffect(() => {
    if (!cardNumber) return;
    const settle = (outcome: Outcome) => setOutcomes(known => ({ ...known, [cardNumber]: outcome }));
    dynamic(queryCards(cardNumber)).then(
      cards => settle(cards.length ? 'used' : 'free'),
      // Reported by the request.
      () => settle('failed'),
    );
  }, [cardNumber]);

  return outcomes[cardNumber];
}

const queryCards = (cardNumber: string) =>
  new DynamicSql('prepaidRecipientDetail', cards =>
    cards.setColumns(['id', 'code']).addCondition(cards.eq('code', cardNumber)),
  );
