/** A card between the corners of a camera's frame. */
export const scanCard =
  '<svg viewBox="0 0 82 80" fill="none" stroke="#080808" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"><rect x="17" y="25" width="48" height="30" rx="5" fill="#E84545"/><rect x="23" y="32" width="9" height="7" rx="2" fill="#F8D98A"/><path d="M23 47h14M42 47h8" stroke="#fff" stroke-width="2.6"/><path d="M10 24v-5a5 5 0 0 1 5-5h5M72 24v-5a5 5 0 0 0-5-5h-5M10 56v5a5 5 0 0 0 5 5h5M72 56v5a5 5 0 0 1-5 5h-5" stroke-width="2.6"/><path d="M8 40h66" stroke="#543CDD" stroke-width="2.6"/></svg>';
