namespace Game.Battle;

/// <summary>
/// The steps of a battle. A stage runs from <see cref="WavePrepareGuide"/> to <see cref="WaveReward"/> and is followed by the
/// next one. All later values interrupt it, and those after <see cref="TimeOutRevive"/> cannot be ended any more.
/// </summary>
public static class BattleStatus
{
    public const int None = 0;
    public const int Anime = 1;
    public const int Prepare = 2;
    public const int Start = 3;
    public const int WavePrepareGuide = 4;
    public const int WavePrepare = 5;
    public const int WaveStart = 6;
    public const int WaveStartReward = 7;
    public const int WaveStayGuide = 8;

    /// <summary>The fight.</summary>
    public const int WaveStay = 9;

    public const int WaveOverAnime = 10;
    public const int WaveOver = 11;
    public const int WaveReward = 12;
    public const int FailAnime = 13;
    public const int Fail = 14;
    public const int Revive = 15;
    public const int TimeOutRevive = 16;

    /// <summary>The result is shown.</summary>
    public const int StopAnime = 17;

    public const int Stop = 18;
    public const int BreakthroughPrepare = 19;
    public const int Breakthrough = 20;
    public const int BreakthroughAnimePrepare = 21;
    public const int BreakthroughAnimeOver = 22;
    public const int BreakthroughOver = 23;
    public const int ResetPrepare = 24;
    public const int Reset = 25;
    public const int ResetOver = 26;
    public const int TrialWait = 27;
    public const int TrialPrepare = 28;
    public const int TrialStart = 29;
    public const int Over = 30;
}
