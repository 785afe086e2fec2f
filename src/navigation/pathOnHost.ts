import { hostName } from '@/config/hosts';
import type { hosts } from '@/config/settings';
import { isHostOf } from '@/utils/isHostOf';

/** The part of a link after its host, if it is on the given host of the retailer. */
export const pathOnHost = (link: string, kind: keyof typeof hosts): string | undefined =>
  isHostOf(link, hostName(kind)) ? link.replace(/^ *(https?:\/\/)?[^/?#]*/i, '') : undefined;
