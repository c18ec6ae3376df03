/** Whether the user lets the app recognise them across other companies' apps. */
export type TrackingStatus = 'authorized' | 'denied' | 'not-determined';

export type TrackingPermission = {
  getStatus: () => Promise<TrackingStatus>;
  request: () => Promise<TrackingStatus>;
};
