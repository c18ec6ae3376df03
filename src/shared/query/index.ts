export { useCustomQuery } from '@/core/gateway';
