import { registerRootComponent } from 'expo';
import { lazy } from 'react';

const isGallery = typeof location !== 'undefined' && location.pathname.startsWith('/gallery');

registerRootComponent(
  lazy(() =>
    isGallery
      ? import('../gallery/Gallery').then(({ Gallery }) => ({ default: Gallery }))
      : import('@/core/App').then(({ App }) => ({ default: App })),
  ),
);
