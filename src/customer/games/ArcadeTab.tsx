import { ERootScreens } from '@/customer/routes/ERootScreens';
import { ArcadeGameTile } from './ArcadeGameTile';
import { useGames } from './GamesContext';
import { GamesList } from './GamesList';
import { useOpenGame } from './useOpenGame';

export function ArcadeTab() {
  const { arcadeGames } = useGames();
  const openGame = useOpenGame(ERootScreens.Game);

  return (
    <GamesList
      games={arcadeGames}
      getKey={({ game_url__c }) => game_url__c}
      renderTile={({ game_url__c, image_url__c }, width, index) => (
        <ArcadeGameTile
          size={width}
          imgUrl={image_url__c}
          accessibilityLabel={`Game ${index + 1}`}
          onPress={() => openGame(game_url__c)}
        />
      )}
    />
  );
}
