export const emptyBox =
  '<svg width="97" height="96" viewBox="0 0 97 96" fill="none" xmlns="http://www.w3.org/2000/svg">' +
  '<ellipse cx="48.5" cy="86" rx="36" ry="5" fill="#F2F4F6"/>' +
  '<path d="M16 40h65v36a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6V40Z" fill="#E2E6E8"/>' +
  '<path d="M48.5 40H81v36a6 6 0 0 1-6 6H48.5V40Z" fill="#C8CDD1"/>' +
  '<path d="M16 40h65l-9-12H25l-9 12Z" fill="#A1A7AC"/>' +
  '<path d="M16 40 4 54l33 2 11.500-16H16Z" fill="#F2F4F6"/>' +
  '<path d="M81 40l12 14-33 2-11.500-16H81Z" fill="#E2E6E8"/>' +
  '<path d="M48.500 8v8M32 12l4 6M65 12l-4 6" stroke="#C8CDD1" stroke-width="3" stroke-linecap="round"/>' +
  '</svg>';
