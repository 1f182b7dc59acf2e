/** A game for in between, on a page of the web. */
export interface ArcadeGame {
  external_id__c: string;
  game_url__c: string;
  image_url__c?: string | null;
}
