import { Linking } from 'react-native';
import { StoreReviewService } from './StoreReviewService';

test("the reviews are asked for without changing the address of the app's page", async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await StoreReviewService.goToStore();
  expect(openURL).toHaveBeenCalledWith('https://apps.test/dunbrisk?showAllReviews=true');
});
