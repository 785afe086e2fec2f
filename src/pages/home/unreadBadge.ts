/** The badge on the message button grows with its number. */
export const unreadBadge = (unread: number) => {
  if (!(unread > 0)) return undefined;
  if (unread < 10) return { text: `${unread}`, top: 7, right: 6, side: 12, fontSize: 10 };
  if (unread <= 20) return { text: `${unread}`, top: 7, right: 3, side: 16, fontSize: 10 };
  return { text: '20+', top: 5, right: 1, side: 18, fontSize: 8 };
};
