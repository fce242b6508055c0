import type { ReactNode } from 'react';
import { given } from '@/core/kit/given';
import { Text } from '@/core/kit/Text';
import type { OrderRecord } from './records';
import { isSettled } from './rules';

/** An order's state; in red as long as somebody has to do something about it. */
export const StatusText = ({ order, children }: { order: OrderRecord; children: ReactNode }) => (
  <Text style={!isSettled(order) && { color: red }}>{children}</Text>
);

const red = given('#cb2323');
