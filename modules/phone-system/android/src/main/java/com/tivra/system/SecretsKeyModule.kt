package com.tivra.system

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.security.KeyStore

/** Deletes the key with which expo-secure-store encrypts a service's values, so that it creates a new one. */
class SecretsKeyModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("SecretsKey")

    AsyncFunction("delete") { service: String ->
      KeyStore.getInstance("AndroidKeyStore").run {
        load(null)
        deleteEntry("AES/GCM/NoPadding:$service:keystoreUnauthenticated")
      }
    }
  }
}
