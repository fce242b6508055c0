export { default } from '@/phone/Root';
