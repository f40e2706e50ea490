namespace Game.Data;

/// <summary>How far the player is in one chapter, of whatever mode.</summary>
public interface ISimpleChapterData
{
    event Action? unlockAction;

    event Action? passAction;

    event Action? updateAction;

    int id { get; }

    SimpleChapterConfig con { get; }

    /// <summary>One of <see cref="ChapterStatus"/>.</summary>
    int status { get; }

    bool passStatus { get; }

    bool unlockStatus { get; }

    /// <summary>1 or 0.</summary>
    int passed { get; }

    /// <summary>Can be played, passed or not.</summary>
    bool isUnlocked { get; }

    int stage { get; }

    int maxStage { get; }

    int maxStageOfCurRun { get; }

    int stageLimit { get; }

    int battleCount { get; }

    int failCount { get; }

    int chapterMode { get; set; }

    bool hadClaimFirstReward { get; }

    SimpleRewardListConfig reward { get; }

    ISimpleChapterData? prev { get; set; }

    ISimpleChapterData? next { get; set; }

    CBData? cbData { get; set; }

    /// <summary>False when it was not locked.</summary>
    bool unlock();

    /// <summary>False when it was locked, or passed before.</summary>
    bool pass();

    /// <param name="reset">The battle is over; whether the chapter begins anew then, its configuration says.</param>
    void updateParams(int stage, bool reset = false);

    void addBattleCount();

    void addFailCount();

    void onResetStage(int stage);

    void setStatus(int status);

    void claimFirstReward();
}
