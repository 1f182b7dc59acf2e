import { EMobileUserActivityStatusId, toDisplayDateAndTime } from '@/common';
import { ZudCard, ZudContainer, ZudText } from '@/ui';
import type { ScannedActivity } from './useFetchActivityByCode';

/** When and where the wash of a code was had. */
export function RedeemedInfoCard({ activity }: { activity: ScannedActivity }) {
  const { code, washType, location, status_id, status_modified, is_member__c, user } = activity;
  const isRedeemed = REDEEMED.includes(status_id);
  return (
    <ZudCard padding={4} gap={3}>
      <TitleAndInfo title="Redeemed Item" info={washType?.name ?? 'Unknown'} />
      <TitleAndInfo title="Location" info={location?.name ?? 'Unknown'} />
      <TitleAndInfo title="Created" info={toText(code?.createddate)} />
      <TitleAndInfo title="Redeemed On" info={isRedeemed ? toText(status_modified) : ''} />
      <TitleAndInfo title="Membership Redemption" info={is_member__c ? 'Yes' : 'No'} />
      <TitleAndInfo title="Customer Name" info={user?.contact?.name ?? 'Unknown'} />
    </ZudCard>
  );
}

const REDEEMED: number[] = [EMobileUserActivityStatusId.Paid, EMobileUserActivityStatusId.Finished];

const toText = (date?: string | null) => (date ? toDisplayDateAndTime(date) : '');

function TitleAndInfo({ title, info }: { title: string; info: string }) {
  return (
    <ZudContainer gap={1}>
      <ZudText.CaptionMd fontWeight="bold" color="primary" textTransform="uppercase">
        {title}
      </ZudText.CaptionMd>
      <ZudText.BodyMd color="black">{info}</ZudText.BodyMd>
    </ZudContainer>
  );
}
