import { hostName } from '@/config/hosts';
import type { hosts } from '@/config/settings';
import { isHostOf } from '@/utils/isHostOf';

/** What a link holds after its host, when that is the given one of the retailer's hosts. */
export const pathOnHost = (link: string, kind: keyof typeof hosts): string | undefined =>
  isHostOf(link, hostName(kind)) ? link.replace(/^\s*(https?:)?[\\/]*[^\\/?#]*/i, '') : undefined;
