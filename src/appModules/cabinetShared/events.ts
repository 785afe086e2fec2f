export const ERROR_CABINET_AUTH_EVENT = 'ERROR_CABINET_AUTH_EVENT';

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** A response said that the cabinet is no longer this user's. */
    ERROR_CABINET_AUTH_EVENT: [error: { message: string }];
  }
}
