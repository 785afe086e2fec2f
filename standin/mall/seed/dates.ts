const hour = 3_600_000;

/** A past time in the servers' format, "2026-05-01 10:00:00". Negative days lie ahead. */
export const daysAgo = (days: number, hours = 0): string => {
  const time = new Date(Date.now() - (days * 24 + hours) * hour);
  const local = new Date(time.getTime() - time.getTimezoneOffset() * 60_000);
  return local.toISOString().slice(0, 19).replace('T', ' ');
};
