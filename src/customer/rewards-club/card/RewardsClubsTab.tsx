import { EBrandingImage } from '@/common';
import { EkAutoScaledImage, TEST_IDS, useZudThemeContext } from '@/core';
import { useKrsContext } from '@/customer/rewards-club/KrsContext';
import type { KrsClub } from '@/customer/rewards-club/useKrsEndpoints';
import { RewardsList, RewardsRow } from './RewardsList';

/** The punch cards of the club, those that are nearly full first. */
export function RewardsClubsTab() {
  const { clubs, refreshClubs } = useKrsContext();
  return (
    <RewardsList
      testID={TEST_IDS.RewardsClubsTab_FlatList_ClubImg}
      items={clubs?.toSorted((one, other) => getProgress(other) - getProgress(one))}
      load={refreshClubs}
      keyExtractor={({ id }) => String(id)}
      renderItem={club => <ClubRow club={club} />}
    />
  );
}

function ClubRow({ club: { clubImageUrl, progressMsg, numberToGet, currentPunches } }: { club: KrsClub }) {
  const { uri } = useZudThemeContext().images[EBrandingImage.KRSGenericClubImage];
  return (
    <RewardsRow
      left={
        <EkAutoScaledImage
          testID={TEST_IDS.RewardsClubsTab_EkAutoScaledImage_ItemClubImg}
          source={{ uri: clubImageUrl || uri }}
          width={75}
        />
      }
      title={progressMsg.replace('%d', String(Number(numberToGet) - Number(currentPunches)))}
      amount={`${currentPunches}/${numberToGet}`}
      amountTestID={TEST_IDS.RewardsClubsTab_EkTextBold_Punches}
    />
  );
}

const getProgress = ({ currentPunches, numberToGet }: KrsClub) => Number(currentPunches) / Number(numberToGet);
