Pod::Spec.new do |s|
  s.name           = 'MessageSharing'
  s.version        = '1.0.0'
  s.summary        = 'Offers a message to other apps'
  s.description    = 'Offers a message to other apps, also together with a document'
  s.author         = 'Tivra'
  s.homepage       = 'https://docs.expo.dev/modules/'
  s.platforms      = { :ios => '16.4' }
  s.swift_version  = '5.9'
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.swift'
  s.pod_target_xcconfig = {
    'DEFINES_MODULE' => 'YES',
    'SWIFT_COMPILATION_MODE' => 'wholemodule'
  }
end
