/** On native, dragging cancels the press. */
export function ignoreClick() {}
