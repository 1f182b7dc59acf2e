export { ComingSoonScreen as WashWalletScreenCustomerApp } from '@/features/navigation/ComingSoonScreen';
