namespace Game.Battle;

/// <summary>
/// What is played to the fight. The main theme greets the player, and the hero when a chief has fallen; it stays for one stage. Otherwise
/// each place has its piece.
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

    /// <summary>For what would only be noise to a player who is busy in a window.</summary>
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
