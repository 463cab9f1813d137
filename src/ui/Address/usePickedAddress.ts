import { useRef, useState } from 'react';
import { getCoordinates, type SectionAddress, withoutPlaceName } from '@/model/address/address';
import type { GeocodeResult } from '@/model/address/place';
import type { Coordinates } from '@/model/coordinates';
import { getDistanceFromLatLonInKm } from '@/model/map';
import { getAddress } from '@/platform/place/geocoder';
import { selectIsNetworkConnected } from '@/store/app/appScreen';
import { useSelector } from '@/store/hooks';
import { useRetryOnReturn } from '@/ui/commons/useRetryOnReturn';

const SAME_PLACE_IN_KM = 0.005;
const isSamePlace = (one: Coordinates | null | undefined, other: Coordinates) =>
  Boolean(one && getDistanceFromLatLonInKm(one, other) < SAME_PLACE_IN_KM);

/** The address under the pin. Only the newest answer counts, so that pin and address always fit together. */
export function usePickedAddress(start: SectionAddress) {
  const [address, setAddress] = useState(start);
  const [isMoving, setIsMoving] = useState(false);
  const firstDetail = start.addressDetail || start.remark || '';
  const [detail, setDetail] = useState(firstDetail);
  const [state, setState] = useState<'ready' | 'asking' | 'failed'>('ready');
  const latest = useRef({ call: 0, middle: null as Coordinates | null });

  /** A floor belongs to its place, so choosing another place clears it. One that was typed before any place was known stays. */
  const leavePlace = () => setDetail(getCoordinates(start) ? '' : firstDetail);

  function keep(place: SectionAddress) {
    setAddress(place);
    setState('ready');
  }

  /** Sets a place whose address is known already. */
  function choose(place: SectionAddress) {
    latest.current = { call: latest.current.call + 1, middle: null };
    leavePlace();
    keep(place);
  }

  async function ask(middle: Coordinates) {
    const call = latest.current.call + 1;
    latest.current = { call, middle };
    setState('asking');
    try {
      const [result] = await getAddress(middle);
      if (call === latest.current.call) keep(result ? toAddress(result) : {});
    } catch {
      if (call === latest.current.call) setState('failed');
    }
  }

  /** The map has stopped with the pin at this position. */
  function rest(middle: Coordinates) {
    setIsMoving(false);
    if (isSamePlace(getCoordinates(address), middle)) {
      latest.current = { call: latest.current.call + 1, middle: null };
      return setState('ready');
    }
    if (!isSamePlace(latest.current.middle, middle)) leavePlace();
    return ask(middle);
  }

  const retry = () => latest.current.middle && ask(latest.current.middle);
  const isConnected = useSelector(selectIsNetworkConnected);
  useRetryOnReturn(retry, state === 'failed');

  return { address, detail, state: isMoving ? 'asking' : state, isConnected, choose, leave: () => setIsMoving(true), rest, setDetail, retry };
}

export type PickedAddress = ReturnType<typeof usePickedAddress>;

const toAddress = ({ position, feature = '', formattedAddress = '' }: GeocodeResult): SectionAddress => ({
  ...position,
  feature,
  address: withoutPlaceName(formattedAddress, feature),
});
