package app.corvala.device

import android.os.Handler
import android.os.Looper
import androidx.media3.common.C
import androidx.media3.common.ForwardingPlayer
import androidx.media3.common.Player
import androidx.media3.common.util.UnstableApi
import expo.modules.audio.AudioLockScreenOptions
import expo.modules.audio.AudioPlayer
import expo.modules.audio.LockScreenPlayable
import expo.modules.audio.Metadata
import expo.modules.audio.service.AudioPlaybackServiceConnection
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.lang.ref.WeakReference

/**
 * Lock screen, headset and car have buttons for the next and the previous track, which the audio
 * package offers only for lists that it plays by itself.
 */
@UnstableApi
class RemoteControlsModule : Module() {
  private var shown: SoundInQueue? = null

  override fun definition() = ModuleDefinition {
    Name("CorvalaRemoteControls")

    Events("onNext", "onPrevious", "onPause")

    AsyncFunction("show") { sound: AudioPlayer, track: Metadata ->
      val queued = shown ?: SoundInQueue(sound) { sendEvent(it) }.also {
        shown = it
        // Else a locked device falls asleep while the next track or more of this one has to come.
        sound.ref.setWakeMode(C.WAKE_MODE_NETWORK)
      }
      if (queued.isActiveForLockScreen) {
        queued.updateLockScreenMetadata(track)
      } else {
        queued.setActiveForLockScreen(true, track, buttons)
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("hide") {
      shown?.clearLockScreenControls()
    }.runOnQueue(Queues.MAIN)
  }

  private companion object {
    val buttons = AudioLockScreenOptions(
      showSeekForward = false,
      showSeekBackward = false,
      showNextTrack = true,
      showPreviousTrack = true
    )
  }
}

/** The app's one sound, as the system sees it: with a track before and after it. */
@UnstableApi
private class SoundInQueue(
  sound: AudioPlayer,
  private val tell: (String) -> Unit
) : LockScreenPlayable by sound {
  override val supportsNextTrack = true
  override val supportsPreviousTrack = true

  override fun nextTrack() = tell("onNext")

  override fun previousTrack() = tell("onPrevious")

  // The service must get to know this object, not the sound behind it.
  override var isActiveForLockScreen = false
  override val serviceConnection =
    AudioPlaybackServiceConnection(WeakReference(this), requireNotNull(sound.appContext))

  override fun setActiveForLockScreen(
    active: Boolean,
    metadata: Metadata?,
    options: AudioLockScreenOptions?
  ) = super.setActiveForLockScreen(active, metadata, options)

  override fun updateLockScreenMetadata(metadata: Metadata) =
    super.updateLockScreenMetadata(metadata)

  override fun clearLockScreenControls() = super.clearLockScreenControls()

  // The audio package says nothing of a pause while a track is on its way. Pulled headphones and other
  // apps pause the sound itself, all buttons the player below.
  init {
    val sounding = sound.player
    sounding.addListener(object : Player.Listener {
      override fun onPlayWhenReadyChanged(playWhenReady: Boolean, reason: Int) {
        if (reason == Player.PLAY_WHEN_READY_CHANGE_REASON_AUDIO_BECOMING_NOISY) {
          tell("onPause")
        } else if (!playWhenReady && sounding.playbackState == Player.STATE_BUFFERING) {
          // Our own pause before the next track looks the same, but that track follows at once.
          val track = sounding.currentMediaItem
          Handler(Looper.getMainLooper()).postDelayed({
            if (!sounding.playWhenReady && sounding.currentMediaItem === track) tell("onPause")
          }, 500)
        }
      }
    })
  }

  // Headset and car press the buttons of the player itself.
  override val player = object : ForwardingPlayer(sound.player) {
    override fun pause() {
      super.pause()
      tell("onPause")
    }

    private val buttons = Player.Commands.Builder()
      .addAll(
        COMMAND_SEEK_TO_NEXT,
        COMMAND_SEEK_TO_NEXT_MEDIA_ITEM,
        COMMAND_SEEK_TO_PREVIOUS,
        COMMAND_SEEK_TO_PREVIOUS_MEDIA_ITEM
      )
      .build()

    override fun getAvailableCommands() =
      super.getAvailableCommands().buildUpon().addAll(buttons).build()

    override fun isCommandAvailable(command: Int) = availableCommands.contains(command)

    override fun seekToNext() = nextTrack()

    override fun seekToNextMediaItem() = nextTrack()

    override fun seekToPrevious() = previousTrack()

    override fun seekToPreviousMediaItem() = previousTrack()
  }
}
