const twoDigits = (value: number) => (value < 10 ? `0${value}` : `${value}`);

const PATTERN = /^yyyy[年\-./]MM?[月\-./]dd?[日\sT]?(HH?)?(:mm?)?(:ss?)?$/;

export const TimeUtil = {
  /** Formats by a pattern such as "yyyy.MM.dd HH:mm"; an unsupported pattern gives no text. */
  toString(date?: Date | null, pattern?: string): string | undefined {
    if (!date) throw new Error('时间对象为空');
    const fields: Record<string, number> = {
      M: date.getMonth() + 1,
      d: date.getDate(),
      H: date.getHours(),
      m: date.getMinutes(),
      s: date.getSeconds(),
    };
    const write = (format: string) =>
      format
        .replace('yyyy', `${date.getFullYear()}`)
        .replace(/([MdHms])\1?/g, (run, letter: string) =>
          run.length === 2 ? twoDigits(fields[letter]!) : `${fields[letter]}`,
        );
    if (!pattern) return write('yyyy年MM月dd日 HH:mm:ss');
    return PATTERN.test(pattern) ? write(pattern) : undefined;
  },

  /** Days, hours, minutes and seconds, e.g. "1:02:30:00". */
  countDown(milliseconds: number): string {
    const seconds = Math.floor(milliseconds / 1000);
    const minutes = Math.floor(seconds / 60);
    const hours = Math.floor(minutes / 60);
    const days = Math.floor(hours / 24);
    const rest = [hours - days * 24, minutes - hours * 60, seconds - minutes * 60];
    return [days, ...rest.map(twoDigits)].join(':');
  },
};
