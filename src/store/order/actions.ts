import { asyncAction } from '@/store/asyncAction';

export const getOrder = asyncAction<{ readonly orderId: string }, unknown>('[ORDER] GET_ORDER');
