import type { CSSProperties } from 'react';

/** Shows the app in a window of a phone's size, so that it measures and lays out as on one. */
export function PhoneFrame() {
  return (
    <main style={styles.desk}>
      <iframe title="Tivra" src={location.href} style={styles.phone} allow="clipboard-write" />
    </main>
  );
}

const styles: Record<string, CSSProperties> = {
  desk: {
    display: 'grid',
    placeItems: 'center',
    width: '100vw',
    height: '100vh',
    background: '#F1EFFA',
  },
  phone: {
    boxSizing: 'content-box',
    width: 390,
    height: 'min(844px, calc(100vh - 64px))',
    border: '10px solid #1A1B1D',
    // A larger radius would cut off text in the app's lower corners.
    borderRadius: 30,
    background: '#FFFFFF',
    boxShadow: '0 24px 64px rgba(41, 28, 102, 0.24)',
  },
};
