export enum SelectInputType {
  MULTIPLE_SELECT = 0,
  UNIQUE_SELECT = 1,
}
