import { useGames } from './GamesContext';
import { GamesList } from './GamesList';
import { SpinGameTile } from './SpinGameTile';

export function SpinToWinTab() {
  const { spinnerGames } = useGames();
  return (
    <GamesList
      games={spinnerGames}
      getKey={({ configuration }) => configuration.id}
      renderTile={(game, width, index) => (
        <SpinGameTile gameState={game} width={width} accessibilityLabel={`Free spin ${index + 1}`} />
      )}
    />
  );
}
