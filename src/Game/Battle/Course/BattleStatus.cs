namespace Game.Battle;

/// <summary>
/// The steps of a battle. A stage runs from <see cref="WavePrepareGuide"/> to <see cref="WaveReward"/> and is followed by the
/// next one. All later values interrupt it, and those after <see cref="TimeOutRevive"/> cannot be ended any more.
/// </summary>
public enum BattleStatus
{
    None = 0,
    Anime = 1,
    Prepare = 2,
    Start = 3,
    WavePrepareGuide = 4,
    WavePrepare = 5,
    WaveStart = 6,
    WaveStartReward = 7,
    WaveStayGuide = 8,

    /// <summary>The fight.</summary>
    WaveStay = 9,

    WaveOverAnime = 10,
    WaveOver = 11,
    WaveReward = 12,
    FailAnime = 13,
    Fail = 14,
    Revive = 15,
    TimeOutRevive = 16,

    /// <summary>The result is shown.</summary>
    StopAnime = 17,

    Stop = 18,
    BreakthroughPrepare = 19,
    Breakthrough = 20,
    BreakthroughAnimePrepare = 21,
    BreakthroughAnimeOver = 22,
    BreakthroughOver = 23,
    ResetPrepare = 24,
    Reset = 25,
    ResetOver = 26,
    TrialWait = 27,
    TrialPrepare = 28,
    TrialStart = 29,
    Over = 30,
}
