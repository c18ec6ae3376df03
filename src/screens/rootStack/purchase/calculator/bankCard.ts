export const bankCard =
  '<svg viewBox="0 0 20 20" fill="none">' +
  '<rect x="1.5" y="4" width="17" height="12" rx="2.5" fill="#FFFFFF" stroke="#543CDD" stroke-width="1.5"/>' +
  '<path d="M1.5 7.5h17v2.5h-17z" fill="#543CDD"/>' +
  '<path d="M4.5 13h4" stroke="#543CDD" stroke-width="1.5" stroke-linecap="round"/></svg>';
