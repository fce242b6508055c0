export { SmartListPage as default } from '@/shared/smartList/SmartListPage';
