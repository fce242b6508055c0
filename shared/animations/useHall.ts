import { useEffect } from 'react';
import { act } from '@/core/acting/act';
import { useRecord } from '@/core/loading';
import { getLayout } from '@/core/state';
import { readHall } from './records';

const REFRESH_MS = 30_000;

/** Address of the people in the hall, which the layouts ask for differently. */
const placesOf = (id: number) =>
  getLayout() === 'phone'
    ? { hall: ['animation', id], seat: ['animation', id] }
    : { hall: ['animation', id, 'viewers'], seat: ['animation', id, 'viewer'] };

/** Who sits in an animation's hall. The listener's own seat is free again once the page closes. */
export function useHall(id: number) {
  const { record, change } = useRecord({
    request: { path: placesOf(id).hall },
    read: readHall,
    follow: { every: REFRESH_MS },
  });

  useEffect(
    () => () => {
      void act({ method: 'DELETE', path: placesOf(id).seat, success: 'status' }, {});
    },
    [id],
  );

  /** Asks the server for a seat, which may refuse. */
  async function sitDown(seat: number) {
    const { reply } = await act(
      { method: 'PATCH', path: placesOf(id).seat, query: { target_index: seat } },
      {},
    );
    const hall = readHall(reply);
    if (hall) change(() => hall);
  }

  return { viewers: record?.viewers ?? [], sitDown: (seat: number) => void sitDown(seat) };
}
