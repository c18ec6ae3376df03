/** Browsers and Android read a bar by themselves, as a live region. */
export function announce(_message: string) {}
