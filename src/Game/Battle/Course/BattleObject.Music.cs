namespace Game.Battle;

/// <summary>
/// The battle's music. The main theme plays at the start and after a chief has fallen, for one stage. Otherwise each place has
/// its own piece.
/// </summary>
public sealed partial class BattleObject
{
    private bool isGreeted = true;
    private string? music;

    private void startSound()
    {
        GameSoundManager.stopMusic();
        music = null;
        battlePrepareEvent += ChooseMusic;
        wavePrepareEvent += ChooseMusic;
        waveStartEvent += AnnounceChief;
        waveOverEvent += GreetWinner;
        if (isGreeted)
            PlayMusic(CommonDefine.EducationBGM);
    }

    private void stopSound()
    {
        battlePrepareEvent -= ChooseMusic;
        wavePrepareEvent -= ChooseMusic;
        waveStartEvent -= AnnounceChief;
        waveOverEvent -= GreetWinner;
        isGreeted = false;
        GameSoundManager.stopMusic();
    }

    private void ChooseMusic() => PlayMusic(isGreeted && !stageObj.isTimeLimitOrBossStage ? CommonDefine.EducationBGM : stageObj.bg.music);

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
        PlayInSight("StageCleared");
        isGreeted = isNormalBattle && stageObj.isTimeLimitOrBossStage;
        if (isGreeted)
            PlayMusic(CommonDefine.EducationBGM);
    }

    private void PlayMusic(string id)
    {
        if (music != id)
            GameSoundManager.ChangeMusic(music = id);
    }
}
