namespace Game.Battle;

/// <summary>
/// The battle's music. The main theme plays at the start and after a chief has fallen, until the next chief or for a while.
/// Otherwise each place has its own piece.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Seconds before the main theme and the place's piece take turns. Fast heroes fell a chief every half minute.</summary>
    private const double ShortestPiece = 40;

    private bool isGreeted = true;
    private string? music;
    private double musicStart;

    private bool IsChiefNext => chapterConfig is { } chapter && chapter.HasWave(currentStage + 1)
        && chapter.getWaveConfig(currentStage + 1) is { isBoss: true };

    private bool HasPlayedLong => Time.SinceStart - musicStart > ShortestPiece;

    /// <summary>Takes the music up again after power saving, which ends it.</summary>
    public void ResumeMusic()
    {
        if (music != null)
            GameSoundManager.ChangeMusic(music);
    }

    private void startSound()
    {
        music = null;
        runScope.Listen(this, static it =>
        {
            it.battlePrepareEvent += it.ChooseMusic;
            it.wavePrepareEvent += it.ChooseMusic;
            it.waveStartEvent += it.AnnounceChief;
            it.waveOverEvent += it.GreetWinner;
        });
        if (isGreeted)
            PlayMusic(CommonDefine.EducationBGM); // the picture before the main screen may have begun it
        else
            GameSoundManager.stopMusic();
        runScope.Defer(() =>
        {
            isGreeted = false;
            GameSoundManager.stopMusic();
        });
    }

    private void ChooseMusic()
    {
        isGreeted &= !stageObj.isTimeLimitOrBossStage;
        PlayMusic(isGreeted ? CommonDefine.EducationBGM : stageObj.bg.music);
    }

    private void AnnounceChief()
    {
        if (stageObj.isBossStage)
            PlayInSight("ChiefEnters");
    }

    /// <summary>Plays a sound only while the player sees the battle, not while he is busy in a window.</summary>
    internal void PlayInSight(string sound)
    {
        if (mainNode.inBattleScene)
            GameSoundManager.playSFX(sound);
    }

    private void GreetWinner()
    {
        if (!IsChiefNext) // he waits for no fanfare
            PlayInSight("StageCleared");
        if (!HasPlayedLong)
            return;

        isGreeted = isNormalBattle && stageObj.isTimeLimitOrBossStage;
        if (isGreeted)
            PlayMusic(CommonDefine.EducationBGM);
    }

    private void PlayMusic(string id)
    {
        if (music == id)
            return;

        musicStart = Time.SinceStart;
        GameSoundManager.ChangeMusic(music = id);
    }
}
