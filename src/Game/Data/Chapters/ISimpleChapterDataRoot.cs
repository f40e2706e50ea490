namespace Game.Data;

/// <summary>The player's progress in any mode.</summary>
public interface ISimpleChapterDataRoot
{
    /// <summary>Raised with the id of the chapter.</summary>
    event Action<int>? unlockChapterAction;

    /// <summary>Raised with the id of the last passed chapter.</summary>
    event Action<int>? passChapterAction;

    event Action<ISimpleChapterData>? addChapterBattleCountAction;

    /// <summary>The id of the last passed chapter; 0 without one.</summary>
    int maxPassChapter { get; }

    /// <summary>The id of the player's current chapter.</summary>
    int currentChapter { get; }

    List<ISimpleChapterData> chapterDatas { get; }

    ISimpleChapterData? currentChapterData { get; }

    bool needAutoAttack { get; }

    /// <summary>Called when a battle has ended.</summary>
    /// <param name="index">The stage that was reached.</param>
    void passChapter(ISimpleChapterData chapterData, int index, bool pass);

    /// <summary>Unlocks the chapter after the last passed one, for example after an update has added it.</summary>
    void checkUnlockLastChapter();

    void unlockAllChapter();

    void setChapterMode(ChapterMode chapterMode);

    /// <param name="index">The chapter's id.</param>
    ISimpleChapterData? getChapterData(int index);

    void setNeedAutoAttack(bool value);

    void claimFirstReward(int chapter);

    /// <summary>Sets the progress to <paramref name="chapter"/>, passed or not.</summary>
    void reset(int chapter, bool passed);
}
