/** Whether the user allows the app to track them across other companies' apps. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined';

export type TrackingPermission = {
  getStatus: () => Promise<TrackingStatus>;
  request: () => Promise<TrackingStatus>;
};
