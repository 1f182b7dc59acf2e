import { useState } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '@/core';
import { Tab, TabPanel, TabPanels, Tabs } from '@/ui';
import { RewardsActivityTab } from './RewardsActivityTab';
import { RewardsCardTab } from './RewardsCardTab';
import { RewardsClubsTab } from './RewardsClubsTab';

export type RewardsTab = 'card' | 'clubs' | 'activity';

/** All about the card that the customer has connected. */
export function RewardsManagementScreen() {
  const [activeTab, setActiveTab] = useState<RewardsTab>('card');
  return (
    <View testID={TEST_IDS.RewardsManagementScreen_View_SafeView} style={{ flex: 1, backgroundColor: 'white' }}>
      <Tabs testID={TEST_IDS.RewardsManagementScreen_Tabs_SetActive} value={activeTab} onChange={setActiveTab}>
        <Tab value="card" label="Card" />
        <Tab value="clubs" label="Clubs" />
        <Tab value="activity" label="Activity" />
      </Tabs>
      <TabPanels testID={TEST_IDS.RewardsManagementScreen_TabPanels_RewardsClub} value={activeTab}>
        <TabPanel value="card">
          <RewardsCardTab />
        </TabPanel>
        <TabPanel value="clubs">
          <RewardsClubsTab />
        </TabPanel>
        <TabPanel value="activity">
          <RewardsActivityTab setActiveTab={setActiveTab} />
        </TabPanel>
      </TabPanels>
    </View>
  );
}
