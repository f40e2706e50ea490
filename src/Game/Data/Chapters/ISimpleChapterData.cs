namespace Game.Data;

/// <summary>The player's progress in one chapter of any mode.</summary>
public interface ISimpleChapterData
{
    event Action? unlockAction;

    event Action? passAction;

    event Action? updateAction;

    int id { get; }

    SimpleChapterConfig con { get; }

    ChapterStatus status { get; }

    bool passStatus { get; }

    bool unlockStatus { get; }

    /// <summary>1 or 0.</summary>
    int passed { get; }

    /// <summary>Whether it can be played; a passed chapter can be played, too.</summary>
    bool isUnlocked { get; }

    int stage { get; }

    int maxStage { get; }

    int maxStageOfCurRun { get; }

    int stageLimit { get; }

    int battleCount { get; }

    /// <summary>The battles lost since the last one that was won. Some trials get easier with it.</summary>
    int failCount { get; }

    ChapterMode chapterMode { get; set; }

    bool hadClaimFirstReward { get; }

    SimpleRewardListConfig reward { get; }

    ISimpleChapterData? prev { get; set; }

    ISimpleChapterData? next { get; set; }

    CBData? cbData { get; set; }

    /// <summary>False if it was not locked.</summary>
    bool unlock();

    /// <summary>False if it was locked, or already passed.</summary>
    bool pass();

    /// <param name="reset">Whether the battle is over. The configuration tells whether the chapter then starts from the beginning.</param>
    void updateParams(int stage, bool reset = false);

    void addBattleCount();

    void addFailCount();

    void onResetStage(int stage);

    void setStatus(ChapterStatus status);

    void claimFirstReward();
}
