import { useState } from 'react';
import { DynamicSql } from '@/common';
import { useDebouncedEffect } from '@/core';
import { useFetchDataDynamicCallback } from '@/ui';

type Outcome = 'free' | 'used' | 'failed';

/** Asks whether a card can still be sold, and tells it by its number. Missing are those of which the server hasn't said so. */
export function useCardNumberCheck(cardNumber: string): Partial<Record<string, Outcome>> {
  const dynamic = useFetchDataDynamicCallback();
  const [outcomes, setOutcomes] = useState<Partial<Record<string, Outcome>>>({});

  useDebouncedEffect(() => {
    if (!cardNumber) return;
    const settle = (outcome: Outcome) => setOutcomes(known => ({ ...known, [cardNumber]: outcome }));
    dynamic(queryCards(cardNumber)).then(
      cards => settle(cards.length ? 'used' : 'free'),
      // Reported by the request.
      () => settle('failed'),
    );
  }, [cardNumber]);

  return outcomes;
}

const queryCards = (cardNumber: string) =>
  new DynamicSql('prepaidRecipientDetail', cards =>
    cards.setColumns(['id', 'code']).addCondition(cards.eq('code', cardNumber)),
  );
