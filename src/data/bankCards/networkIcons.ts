export const visaIcon =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none">' +
  '<circle cx="12" cy="12" r="11" fill="#1B2A78"/>' +
  '<path d="M6.6 7.6h3l2.5 6.2 2.4-6.2h2.9l-4.1 8.9h-2.6z" fill="#fff"/></svg>';

export const mastercardIcon =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="none">' +
  '<circle cx="8.4" cy="12" r="7" fill="#E0242B"/><circle cx="15.6" cy="12" r="7" fill="#F5A623"/>' +
  '<path d="M12 6a7 7 0 0 1 0 12 7 7 0 0 1 0-12z" fill="#F26A21"/></svg>';

export const cartesBancairesIcon =
  '<svg width="20" height="20" viewBox="0 0 20 20" fill="none">' +
  '<defs><linearGradient id="cb" x1="0" y1="0" x2="20" y2="0" gradientUnits="userSpaceOnUse">' +
  '<stop stop-color="#1D5FAE"/><stop offset="1" stop-color="#2FA56B"/></linearGradient></defs>' +
  '<rect y="3" width="20" height="14" rx="3" fill="url(#cb)"/>' +
  '<path d="M9 7H6.5a3 3 0 0 0 0 6H9zM10.5 7H14a1.4 1.4 0 0 1 0 2.8h-3.5zm0 3.4H14a1.3 1.3 0 0 1 0 2.6h-3.5z" fill="#fff"/></svg>';
