import { randomUUID } from 'node:crypto';
import { TookanJobType, TookanTaskStatus } from '../../src/model/order/tracking';
import { type Area, defineArea } from '../area';
import { inLanguage } from '../language';
import { refuse } from '../refuse';
import { findOrder, requireOrder } from './order';
import type { ServiceOrder } from './orderRecord';
import { cutFeeds } from './rides/feed';
import { findRider } from './rides/ride';

type Session = { readonly orderId: string; readonly jobId: string };
type TrackingState = { readonly sessions: Map<string, Session> };
type One = { Params: { orderId: string } };

/** The positions of riders. The app gets the courier firm's answers through the service, which has the account there. */
export const tracking: Area<TrackingState> = defineArea({
  name: 'tracking',
  seed: () => ({ sessions: new Map() }),

  routes(api) {
    api.post<One & { Body: { job_id?: string } }>('/users/:userId/orders/:orderId/tracking-session', (request) => {
      const order = requireOrder(request);
      const jobId = request.body.job_id;
      if (!jobId || (jobId !== order.pickupJobId && jobId !== order.deliveryJobId)) refuse(403, 'This job belongs to another order.', 'FORBIDDEN');
      return openSession(order, jobId);
    });

    api.get<One>('/users/:userId/orders/:orderId/rider-location', (request) => {
      const rider =
        findRider(requireOrder(request)) ??
        refuse(404, inLanguage('Không có tài xế nào đang giao đơn này.', 'Nobody is on the way with this order.'));
      return { latitude: rider.latitude, longitude: rider.longitude };
    });
  },

  desk: {
    trouble: [
      { kind: 'button', id: 'cutFeeds', label: 'Lose the rider on the map', hint: 'The lines on which riders are followed break', press: cutFeeds },
    ],
  },
});

const getJobType = (order: ServiceOrder, jobId: string) => (jobId === order.pickupJobId ? TookanJobType.PICK_UP : TookanJobType.DELIVERY);

/** The status of a job: the one to the merchant ends with the pickup, the other one at the door. */
function getTaskStatus(order: ServiceOrder, jobId: string) {
  const { status } = order;
  if (!order.rider || (jobId !== order.pickupJobId && jobId !== order.deliveryJobId) || status === 'CANCELED') return TookanTaskStatus.Cancel;
  const isForPickup = getJobType(order, jobId) === TookanJobType.PICK_UP;
  if (status === 'ASSIGNED') return isForPickup ? TookanTaskStatus.Started : TookanTaskStatus.Assigned;
  return status === 'PICKED' && !isForPickup ? TookanTaskStatus.Started : TookanTaskStatus.Successful;
}

/** Answers like the courier firm: 201 after the pickup, when the app has to ask for the job to the door. */
function openSession(order: ServiceOrder, jobId: string) {
  const jobStatus = getTaskStatus(order, jobId);
  const rider = findRider(order);
  if (jobStatus === TookanTaskStatus.Successful && jobId === order.pickupJobId) return { status: 201, message: 'The job is done.', data: {} };
  if (jobStatus !== TookanTaskStatus.Started || !rider) return { status: 404, message: 'Nobody is on this job.', data: {} };
  const sessionId = randomUUID();
  tracking.state.sessions.set(sessionId, { orderId: order.id, jobId });
  const job = {
    job_id: jobId,
    job_type: getJobType(order, jobId),
    job_status: jobStatus,
    fleet_latitude: String(rider.latitude),
    fleet_longitude: String(rider.longitude),
  };
  return { status: 200, message: 'Successful', data: { session_id: sessionId, jobs_data: { jobs: [job] } } };
}

export const hasSession = (sessionId: string) => tracking.state.sessions.has(sessionId);

/** The current report of a session: the rider's position, or that the job is finished. */
export function getReport(sessionId: string) {
  const { orderId = '', jobId = '' } = tracking.state.sessions.get(sessionId) ?? {};
  const order = findOrder(orderId);
  const rider = order && findRider(order);
  const jobStatus = order ? getTaskStatus(order, jobId) : TookanTaskStatus.Deleted;
  if (rider && jobStatus === TookanTaskStatus.Started) {
    const { latitude: lat, longitude: lng, bearing } = rider;
    return { message: { location: [{ lat, lng, bearing }] }, isLast: false };
  }
  return { message: { resp_obj: [{ job_status: jobStatus, job_type: order ? getJobType(order, jobId) : TookanJobType.NONE }] }, isLast: true };
}
