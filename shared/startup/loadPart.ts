export { loadPart } from '@/core/loadPart';
