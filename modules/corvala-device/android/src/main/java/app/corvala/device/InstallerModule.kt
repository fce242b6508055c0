package app.corvala.device

import android.content.pm.PackageInfo
import android.content.pm.PackageManager
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class InstallerModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CorvalaInstaller")

    // Whether the package file is this very app, signed by the same hands.
    AsyncFunction("isOurs") { path: String ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val packages = context.packageManager
      val own = packages.getPackageInfo(context.packageName, SIGNATURES)
      val file = packages.getPackageArchiveInfo(path, SIGNATURES)
      file != null &&
        file.packageName == own.packageName &&
        signersOf(file).isNotEmpty() &&
        signersOf(file) == signersOf(own)
    }
  }

  @Suppress("DEPRECATION")
  private fun signersOf(info: PackageInfo) = info.signatures.orEmpty().toSet()

  private companion object {
    // The newer flag leaves the signers of package files out on several Android versions.
    @Suppress("DEPRECATION")
    const val SIGNATURES = PackageManager.GET_SIGNATURES
  }
}
