import type { Order } from '@/model/order/order';

export type HeaderProps = { readonly order: Order; readonly isHost: boolean };
