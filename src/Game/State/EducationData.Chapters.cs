using Game.Battle.Stages;

namespace Game.State;

/// <summary>How far the player is in the main line and in the trials.</summary>
// TODO: chapters - the trials, and saving them
public partial class EducationData
{
    private readonly HashSet<int> autoAttackModes = [];

    /// <summary>The main line.</summary>
    public ChapterData? chapterData { get; set; }

    public void saveChapterAction(int chapterMode) { }

    public bool getNeedAutoAttack(int chapterMode) => autoAttackModes.Contains(chapterMode);

    public void setNeedAutoAttack(int chapterMode, bool value)
    {
        if (value)
            autoAttackModes.Add(chapterMode);
        else
            autoAttackModes.Remove(chapterMode);
    }
}
