export enum AlertModalType {
  DANGER,
  INFORMATION,
}
