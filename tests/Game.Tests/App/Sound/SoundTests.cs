/*
 * Checks that the switches for music and effects outlive a restart and decide what is played after
 * it.
 */
using Engine.Sound;

namespace Game.Tests.App;

public sealed class SoundTests : GameTest
{
    public SoundTests() => WithoutContent();

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void The_next_start_follows_the_switches(bool music, bool effects)
    {
        Start();
        SoundManager.setMusicSwitchSetting(music);
        SoundManager.setSFXSwitchSetting(effects);
        Start();
        GameSoundManager.playMusic(CommonDefine.EducationBGM);
        Assert.Equal(music, AudioPlayer.MusicPlaying);
        Assert.Equal(effects, SoundManager.playSFX(UIDefaults.ButtonSound) != null);
        Assert.Equal(CommonDefine.ButtonClickSFX, UIDefaults.ButtonSound);
    }

    /// <summary>
    /// Restarts but keeps the same persistent folder, where settings can survive, and goes without
    /// packaged content. StartServices comes last, when the folders are set.
    /// </summary>
    private void Start()
    {
        Restart();
        Folders.Use(Folders.PersistentPath, packaged: null);
        SettingManager.Instance.StartServices();
    }
}
