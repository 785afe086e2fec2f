import { hosts, type Mode, mode } from './settings';

type HostKind = keyof typeof hosts;

/** A kind without a host of its own in a mode uses the production one; so does an unknown mode. */
export const hostName = (kind: HostKind, forMode: Mode = mode): string => {
  const names: Partial<Record<Mode, string>> = hosts[kind];
  return names[forMode] ?? hosts[kind].Pro;
};
