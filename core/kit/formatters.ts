/* Missing values are written as an empty text, as a reply may lack any field. */

type Missing = null | undefined;

/** Milliseconds since 1970, a date, or the server's date-time text. All are shown in local time. */
type Moment = number | string | Date | Missing;

export function fillNumber(value: number): string {
  return String(value).padStart(2, '0');
}

function joinDate(moment: Moment, separator: string, padded = true): string {
  const date = new Date(moment ?? NaN);
  if (Number.isNaN(date.getTime())) return '';
  const field = padded ? fillNumber : String;
  return [date.getFullYear(), field(date.getMonth() + 1), field(date.getDate())].join(separator);
}

export function formatDateTime(moment: Moment): string {
  return joinDate(moment, '-');
}

export function formatDateTimeForExpiredTime(moment: Moment): string {
  return joinDate(moment, '/');
}

export function formatDateTimeWithDot(moment: Moment, padded = false): string {
  return joinDate(moment, '.', padded);
}

export function formatFullDateTime(moment: Moment): string {
  const date = new Date(moment ?? NaN);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(fillNumber).join(':');
  const day = formatDateTime(date);
  return day && `${day} ${time}`;
}

/** The day as the server wrote it, without a move to the local time zone. */
export function formatShortDate(serverTime: string | Missing): string {
  return serverTime?.slice(0, 10) ?? '';
}

const isAmount = (amount: number | Missing): amount is number => Number.isFinite(amount);

/** Writes an amount that is given in hundredths: cents of a yuan, hundredths of a coin. */
export function formatPrice(amount: number | Missing): string {
  return isAmount(amount) ? (amount / 100).toFixed(2) : '';
}

/** Writes an amount without trailing zeros; `plain` also keeps fractions of a hundredth. */
export function formatShortPrice(amount: number | Missing, plain = false): string {
  if (!isAmount(amount)) return '';
  return String(plain ? amount / 100 : Number(formatPrice(amount)));
}

export function formatDuration(seconds: number | Missing, withHours = false): string {
  const whole = Math.trunc(seconds || 0);
  const hours = Math.trunc(whole / 3600);
  const minutesAndSeconds = [Math.trunc(whole / 60) % 60, whole % 60];
  const fields = hours > 0 || withHours ? [hours, ...minutesAndSeconds] : minutesAndSeconds;
  return fields.map(fillNumber).join(':');
}

/** @public */
export function hideEmailInfo(address: string | Missing): string {
  return address ? `${address.slice(0, 3)}***${address.slice(-5)}` : '';
}

export function formatBillNumber(billId: number): string {
  return `ZV${String(billId).padStart(9, '0')}`;
}
