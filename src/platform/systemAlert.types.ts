export type AlertButton = { text: string; onPress?: () => void };

/** Shows the phone's own alert; without buttons it has one that closes it. */
export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void;
