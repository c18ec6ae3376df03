export type Mail = { recipients: string[]; subject: string; body?: string };

/** Opens a new message in the phone's mail app; fails where there is none. */
export type ComposeMail = (mail: Mail) => Promise<void>;
