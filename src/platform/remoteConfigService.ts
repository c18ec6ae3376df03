export { sandboxRemoteConfig as remoteConfigService } from '@/platform/sandboxRemoteConfig';
