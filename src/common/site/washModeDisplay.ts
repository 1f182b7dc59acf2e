/** How a kiosk shows one wash mode. */
export enum EWashModeDetailDisplayTypeId {
  ImageBased = 1,
  TextBased = 2,
}

export enum EWashModeDetailDisplayLabel {
  ImageBased = 'Image Based',
  TextBased = 'Text Based',
}

/** How a kiosk shows the wash modes to choose from. */
export enum EWashModeSelectionDisplayTypeId {
  ImageAndText = 1,
  ImageOnly = 2,
}

export enum EWashModeSelectionDisplayLabel {
  ImageAndText = 'Image + Text',
  ImageOnly = 'Image Only',
}
