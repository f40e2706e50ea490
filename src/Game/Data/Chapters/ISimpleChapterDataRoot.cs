namespace Game.Data;

/// <summary>How far the player is in one mode, whichever it is.</summary>
public interface ISimpleChapterDataRoot
{
    /// <summary>Gets the id of the chapter.</summary>
    event Action<int>? unlockChapterAction;

    /// <summary>Gets the id of the last passed chapter.</summary>
    event Action<int>? passChapterAction;

    event Action<ISimpleChapterData>? addChapterBattleCountAction;

    /// <summary>The id of the last passed chapter; 0 when none is.</summary>
    int maxPassChapter { get; }

    /// <summary>The id of the chapter that the player is at.</summary>
    int currentChapter { get; }

    List<ISimpleChapterData> chapterDatas { get; }

    ISimpleChapterData? currentChapterData { get; }

    bool needAutoAttack { get; }

    /// <summary>A battle has ended.</summary>
    /// <param name="index">The stage that was reached.</param>
    void passChapter(ISimpleChapterData chapterData, int index, bool pass);

    /// <summary>Opens what follows a passed chapter, such as one that came with an update.</summary>
    void checkUnlockLastChapter();

    void unlockAllChapter();

    void setChapterMode(int chapterMode);

    /// <param name="index">The chapter's id.</param>
    ISimpleChapterData? getChapterData(int index);

    void setNeedAutoAttack(bool value);

    void claimFirstReward(int chapter);

    /// <summary>As if the player had come to <paramref name="chapter"/>, and passed it or not.</summary>
    void reset(int chapter, bool passed);
}
