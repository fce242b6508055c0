Pod::Spec.new do |s|
  s.name           = 'CorvalaDevice'
  s.version        = '1.0.0'
  s.summary        = 'What Corvala needs of a device and no package offers'
  s.license        = 'UNLICENSED'
  s.author         = 'Corvala'
  s.homepage       = 'https://corvala.example'
  s.platforms      = { :ios => '16.4' }
  s.source         = { git: '' }
  s.static_framework = true

  s.dependency 'ExpoModulesCore'

  s.source_files = '**/*.{h,m,swift}'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
end
