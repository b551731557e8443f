/** In milliseconds. */
export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const MONTH = 30 * DAY;
export const YEAR = 365 * DAY;

export const KOREA_OFFSET = 9 * HOUR;

/**
 * Moves the moment nine hours ahead, so that UTC getters read Korean time: 20:00 UTC becomes 05:00
 * the next day.
 */
const inKorea = (moment: number) => new Date(moment + KOREA_OFFSET);

/** Such as "2024-03-05". */
export const dateInKorea = (moment: number) => inKorea(moment).toISOString().slice(0, 10);
export const hourInKorea = (moment: number) => inKorea(moment).getUTCHours();
