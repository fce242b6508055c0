import AVFoundation
import ExpoModulesCore
import MediaPlayer

/// The lock screen's buttons for the next and the previous track, which the audio package lacks.
public class RemoteControlsModule: Module {
  private var targets: [(MPRemoteCommand, Any)] = []
  private var observers: [NSObjectProtocol] = []

  public func definition() -> ModuleDefinition {
    Name("CorvalaRemoteControls")

    Events("onNext", "onPrevious", "onPause")

    OnStartObserving {
      let center = MPRemoteCommandCenter.shared()
      self.listen(to: center.nextTrackCommand, as: "onNext")
      self.listen(to: center.previousTrackCommand, as: "onPrevious")
      // The audio package pauses by itself, but says so only of a sound that plays. The app would go on
      // waiting for a track on its way, and play it after a call or without the headphones.
      self.listen(to: center.pauseCommand, as: "onPause")
      self.observePauses(
        by: AVAudioSession.interruptionNotification,
        where: AVAudioSessionInterruptionTypeKey,
        is: AVAudioSession.InterruptionType.began.rawValue
      )
      self.observePauses(
        by: AVAudioSession.routeChangeNotification,
        where: AVAudioSessionRouteChangeReasonKey,
        is: AVAudioSession.RouteChangeReason.oldDeviceUnavailable.rawValue
      )
    }

    OnStopObserving {
      for (command, target) in self.targets {
        command.removeTarget(target)
        command.isEnabled = false
      }
      self.targets = []
      self.observers.forEach { NotificationCenter.default.removeObserver($0) }
      self.observers = []
    }

    // The audio package switches both buttons off whenever it fills the lock screen. It may do so on
    // the main queue later on, so this has to wait there behind it.
    Function("showTrackButtons") {
      DispatchQueue.main.async {
        let center = MPRemoteCommandCenter.shared()
        center.nextTrackCommand.isEnabled = true
        center.previousTrackCommand.isEnabled = true
      }
    }

    Function("isOtherAppPlaying") {
      AVAudioSession.sharedInstance().isOtherAudioPlaying
    }

    // The audio package adds its handlers anew whenever it comes back to an empty lock screen. With
    // two of them, the button of a headset would play and pause at once.
    Function("hide") {
      DispatchQueue.main.async {
        let center = MPRemoteCommandCenter.shared()
        let commands: [MPRemoteCommand] = [
          center.playCommand,
          center.togglePlayPauseCommand,
          center.changePlaybackPositionCommand,
          center.skipForwardCommand,
          center.skipBackwardCommand
        ]
        commands.forEach { $0.removeTarget(nil) }
      }
    }
  }

  private func observePauses(by name: Notification.Name, where key: String, is value: UInt) {
    observers.append(
      NotificationCenter.default.addObserver(forName: name, object: nil, queue: nil) { [weak self] notification in
        if notification.userInfo?[key] as? UInt == value {
          self?.sendEvent("onPause")
        }
      }
    )
  }

  private func listen(to command: MPRemoteCommand, as event: String) {
    let target = command.addTarget { [weak self] _ in
      self?.sendEvent(event)
      return .success
    }
    command.isEnabled = true
    targets.append((command, target))
  }
}
