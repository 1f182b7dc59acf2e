import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS, useOnChange, useZudTheme } from '@/core';
import { useLocationContext } from '@/features/locations/LocationContext';
import { Tab, TabPanel, TabPanels, Tabs } from '@/ui';
import { ArcadeTab } from './ArcadeTab';
import { useGames } from './GamesContext';
import { SpinToWinTab } from './SpinToWinTab';

type GamesTab = 'spin-to-win' | 'arcade';

/** What there is to play while the car is washed. The site decides about games with prizes. */
export function GamesScreen() {
  const { colors } = useZudTheme();
  const { load, freeSpinCount } = useGames();
  const canSpin = !!useLocationContext().closestLocationByGeoLocation?.allow_spin_to_win;
  const [chosen, choose] = useState<GamesTab>(canSpin ? 'spin-to-win' : 'arcade');
  const selected = canSpin ? chosen : 'arcade';
  useOnChange(load, []);

  return (
    <View style={[styles.screen, { backgroundColor: colors.surface }]}>
      <Tabs testID={TEST_IDS.GamesScreen_Tabs} value={selected} onChange={choose}>
        <Tab
          testID={TEST_IDS.GamesScreen_Tab_SpinToWin}
          value="spin-to-win"
          label="Spin to Win"
          badgeContent={freeSpinCount}
          hide={!canSpin}
        />
        <Tab testID={TEST_IDS.GamesScreen_Tab_Arcade} value="arcade" label="Arcade" />
      </Tabs>
      <TabPanels testID={TEST_IDS.GamesScreen_TabPanels} value={selected}>
        <TabPanel testID={TEST_IDS.GamesScreen_TabPanel_SpinToWin} value="spin-to-win">
          <SpinToWinTab />
        </TabPanel>
        <TabPanel testID={TEST_IDS.GamesScreen_TabPanel_Arcade} value="arcade">
          <ArcadeTab />
        </TabPanel>
      </TabPanels>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
