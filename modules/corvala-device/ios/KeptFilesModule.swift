import ExpoModulesCore

/// Songs and replies that the app keeps can be loaded again, so they stay out of the cloud backup.
public class KeptFilesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CorvalaKeptFiles")

    OnCreate {
      let files = FileManager.default
      guard var folder = files.urls(for: .documentDirectory, in: .userDomainMask).first else {
        return
      }
      folder.appendPathComponent("cache", isDirectory: true)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      do {
        try files.createDirectory(at: folder, withIntermediateDirectories: true)
        try folder.setResourceValues(values)
      } catch {
        log.warn("The kept files stay in the backup: \(error.localizedDescription)")
      }
    }
  }
}
