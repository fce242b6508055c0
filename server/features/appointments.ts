import { forUser, route, typed } from '../http/router';

/** Visits to the studio: a name, and one way to answer. */
export const appointmentRoutes = [
  route(
    'POST',
    'appointment',
    forUser({ code: 81105 }, (call) => {
      if (!typed(call, 'fullname')) return { code: 82001 };
      const contacts = ['wechat_number', 'qq_number', 'phone_number'];
      if (!contacts.some((name) => typed(call, name))) return { code: 82002 };
      return { appointment_id: call.state.nextId++ };
    }),
  ),
];
