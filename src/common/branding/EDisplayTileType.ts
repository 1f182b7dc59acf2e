export enum EDisplayTileType {
  Image = 'Image',
  Text = 'Text',
}
