import { useState } from 'react';
import { ApiUtility, type RequestFailure } from '@/core';
import { type AaaMembershipAnswer, useAaaApi } from './useAaaApi';

type AaaTryAddResult = { data?: AaaMembershipAnswer; error?: RequestFailure };

/** Asks for the promo code of a motor club member. */
export function useAaaTryAddMembershipNumber() {
  const { tryAddMembership } = useAaaApi();
  const [tryAddMembershipNumberResult, setResult] = useState<AaaTryAddResult>();
  const [tryAddMembershipNumberLoading, setLoading] = useState(false);

  const tryAddMembershipNumber = async (aaaMembershipNumber: string, isWash: boolean) => {
    setLoading(true);
    setResult(undefined);
    const answer = await tryAddMembership(aaaMembershipNumber, isWash).finally(() => setLoading(false));
    const result: AaaTryAddResult = ApiUtility.isError(answer) ? { error: answer } : { data: answer };
    setResult(result);
    return result;
  };

  return { tryAddMembershipNumber, tryAddMembershipNumberLoading, tryAddMembershipNumberResult };
}
