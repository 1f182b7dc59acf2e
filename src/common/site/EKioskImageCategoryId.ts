export enum EKioskImageCategoryId {
  SplashScreen = 1,
  AdBanner = 2,
  KioskPurchase = 3,
  StrandedAtGate = 4,
}

export enum EKioskImageCategoryLabel {
  SplashScreen = 'Splash Screen',
  AdBanner = 'Ad Banner',
  KioskPurchase = 'Kiosk Purchase',
  StrandedAtGate = 'Stranded At Gate',
}
