import type { CSSProperties } from 'react';

const INACTIVE_KEY = 'tivra.resting';

/**
 * Keeps the app to one tab: several would mix up their sessions and caches. The newest tab takes
 * over from the previous one.
 */
export function claimActiveTab() {
  // Locks only exist in secure contexts, and signing in needs one too.
  navigator.locks
    ?.request('tivra', { steal: true }, () => new Promise(() => undefined))
    .catch(() => {
      sessionStorage.setItem(INACTIVE_KEY, 'true');
      location.reload();
    });
}

/** Why the app cannot run in this tab. */
export function getBlockingReason(): string | undefined {
  try {
    localStorage.getItem(INACTIVE_KEY);
    return sessionStorage.getItem(INACTIVE_KEY) ? 'Tivra is open in another tab.' : undefined;
  } catch {
    return 'Tivra cannot store data in this browser. Allow it for this page, then try again.';
  }
}

function openHere() {
  try {
    sessionStorage.removeItem(INACTIVE_KEY);
  } finally {
    location.reload();
  }
}

export function BlockedTab() {
  return (
    <main style={styles.page}>
      <p style={styles.reason}>{getBlockingReason()}</p>
      <button style={styles.button} onClick={openHere}>
        Open it here
      </button>
    </main>
  );
}

const styles: Record<string, CSSProperties> = {
  page: {
    display: 'grid',
    placeContent: 'center',
    justifyItems: 'center',
    gap: 16,
    boxSizing: 'border-box',
    width: '100vw',
    minHeight: '100vh',
    padding: 24,
    color: '#1A1B1D',
    background: '#FFFFFF',
    font: '17px/1.4 system-ui',
    textAlign: 'center',
  },
  reason: { maxWidth: 320, margin: 0 },
  button: {
    minHeight: 48,
    padding: '0 24px',
    border: 0,
    borderRadius: 12,
    color: '#FFFFFF',
    background: '#543CDD',
    font: '600 16px system-ui',
    cursor: 'pointer',
  },
};
