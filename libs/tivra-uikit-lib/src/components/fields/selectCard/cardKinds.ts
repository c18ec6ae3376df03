export enum ORIENTATION_CARD {
  PORTRAIT = 1,
  LANDSCAPE = 2,
}

export enum CONTROL_CARD {
  RADIO = 1,
  TOGGLE = 2,
  CHECKBOX = 3,
}
