import { useAppFeatures } from '../state';
import { UpdateAppModal } from './update/UpdateAppModal';
import { useAppVersionCheck } from './update/useAppVersionCheck';

/** Blocks the app with the update page if remote configuration asks for a newer version. */
export function VersionCheckManager() {
  useAppVersionCheck();
  const { updateAppModal } = useAppFeatures().appFeatures;
  return <UpdateAppModal showUpdateAppModal={updateAppModal} />;
}
