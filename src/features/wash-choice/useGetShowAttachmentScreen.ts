import { useBrandingContext } from '@/core';
import { useGetWashContext } from '@/features/checkout/wash-selection/GetWashContext';
import { WashWizardService } from './WashWizardService';

/** Gives the rule for asking about the vehicle's attachments before the washes of a category are shown. */
export function useGetShowAttachmentScreen() {
  const { washData } = useGetWashContext();
  const { info } = useBrandingContext();

  return function getShowAttachmentScreen(category: string): boolean {
    if (!washData) return false;
    if (!WashWizardService.hasFullAttachmentSupport(washData, category)) return true;
    // A tenant may want the question also where every wash takes attachments.
    const categories = info?.accessories_prompt_wash_categories;
    return !!info?.always_show_accessories_prompt && (!categories || categories.includes(category));
  };
}
