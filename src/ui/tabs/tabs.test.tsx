import { renderWithTheme } from '@test/renderWithTheme';
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TEST_IDS } from '@/core';
import { Tab } from './Tab';
import { Tabs } from './Tabs';
import { ZudTab } from './ZudTab';
import { ZudTabPanel } from './ZudTabPanel';
import { ZudTabPanels } from './ZudTabPanels';
import { ZudTabs } from './ZudTabs';

const indicator = () => StyleSheet.flatten(screen.getByTestId(TEST_IDS.Tabs_AnimatedView).props.style);

test('a press on a tab shows its panel afresh', () => {
  renderWithTheme(<Lanes />);
  fireEvent.press(screen.getByText('Active: 0'));
  fireEvent.press(screen.getByRole('tab', { name: 'COMPLETED' }));
  expect(screen.getByText('Completed: 0')).toBeOnTheScreen();
  expect(screen.queryByText(/Active/)).toBeNull();

  fireEvent.press(screen.getByRole('tab', { name: 'ACTIVE', selected: false }));
  expect(screen.getByText('Active: 0')).toBeOnTheScreen();
});

function Lanes() {
  const [tab, setTab] = useState('active');
  return (
    <>
      <ZudTabs selectedTabValue={tab} onChange={setTab}>
        <ZudTab value="active" label="ACTIVE" />
        <ZudTab value="completed" label="COMPLETED" />
      </ZudTabs>
      <ZudTabPanels selectedTabValue={tab}>
        <ZudTabPanel value="active">
          <Counter name="Active" />
        </ZudTabPanel>
        <ZudTabPanel value="completed">
          <Counter name="Completed" />
        </ZudTabPanel>
      </ZudTabPanels>
    </>
  );
}

function Counter({ name }: { name: string }) {
  const [count, setCount] = useState(0);
  return <Text onPress={() => setCount(count + 1)}>{`${name}: ${count}`}</Text>;
}

test.each([
  ['c', '50%', '50%'],
  ['hidden', '-50%', '0%'],
])('hidden tabs take no place; the line for %s', (value, left, legacyLeft) => {
  const onChange = () => {};
  const { unmount } = renderWithTheme(
    <ZudTabs selectedTabValue={value} onChange={onChange}>
      <ZudTab value="a" label="A" />
      <ZudTab value="hidden" label="B" hide />
      <ZudTab value="c" label="C" />
    </ZudTabs>,
  );
  expect(indicator()).toMatchObject({ left, width: '50%' });
  unmount();

  renderWithTheme(
    <Tabs value={value}>
      <Tab value="a" label="A" />
      <Tab value="hidden" label="B" hide />
      <Tab value="c" label="C" />
    </Tabs>,
  );
  expect(indicator()).toMatchObject({ left: legacyLeft, width: '50%' });
});
