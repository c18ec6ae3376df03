import { useAppFeatures } from '../records';
import { UpdateAppModal } from './update/UpdateAppModal';
import { useAppVersionCheck } from './update/useAppVersionCheck';

/** Keeps an app that is too old for the gateway behind the page that asks for its update. */
export function VersionCheckManager() {
  useAppVersionCheck();
  const { updateAppModal } = useAppFeatures().appFeatures;
  return <UpdateAppModal showUpdateAppModal={updateAppModal} />;
}
