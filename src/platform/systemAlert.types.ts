export type AlertButton = { text: string; onPress?: () => void };

/** Shows a native alert. Without buttons, it has one that closes it. */
export type ShowAlert = (title: string, message?: string, buttons?: readonly AlertButton[]) => void;
