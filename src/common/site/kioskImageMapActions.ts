// A kiosk screen may be one picture whose areas can be tapped. These are the actions such an area can have.

export enum EKioskHomeScreenImageMapActionId {
  PurchaseWash = 1,
  ScanCode = 2,
  PurchaseMembership = 3,
}

export enum EKioskHomeScreenImageMapActionLabel {
  PurchaseWash = 'Purchase Wash',
  ScanCode = 'Scan Code',
  PurchaseMembership = 'Purchase Membership',
}

export enum EKioskWashSelectionScreenImageMapActionId {
  SelectWash = 1,
  NavigateHome = 2,
}

export enum EKioskWashSelectionScreenImageMapActionLabel {
  SelectWash = 'Select Wash',
  NavigateHome = 'Navigate Home',
}

export enum EKioskPlanSelectionScreenImageMapActionId {
  SelectPlan = 1,
  NavigateHome = 2,
}

export enum EKioskPlanSelectionScreenImageMapActionLabel {
  SelectPlan = 'Select Plan',
  NavigateHome = 'Navigate Home',
}
