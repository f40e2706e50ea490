namespace Game.Meta;

/// <summary>The main line or one of the trials: how far the player is in it, what opens it, and how it is saved.</summary>
public sealed class SimpleChapterObject(EducationData educationData, ISimpleChapterDataRoot dataRoot, string mode, int type)
{
    /// <summary>Gets <see cref="mode"/>.</summary>
    public event Action<string>? saveChapterAction;

    public EducationData educationData { get; } = educationData;

    public ISimpleChapterDataRoot dataRoot { get; } = dataRoot;

    /// <summary>The module that it is saved in.</summary>
    public string mode { get; } = mode;

    /// <summary>One of <see cref="ChapterType"/>.</summary>
    public int type { get; } = type;

    /// <summary>None for what is open from the start.</summary>
    public UnlockSystemData? unlockData
    {
        get;
        set
        {
            if (field == value)
                return;

            field?.unlockSystemAction -= onUnlock;
            field = value;
            field?.unlockSystemAction += onUnlock;
        }
    }

    public int maxPassChapter => dataRoot.maxPassChapter;

    public int currentChapter => dataRoot.currentChapter;

    public ISimpleChapterData? currentChapterData => dataRoot.currentChapterData;

    public void passChapter(ISimpleChapterData chapterData, int index, bool pass)
    {
        dataRoot.passChapter(chapterData, index, pass);
        saveChapter();
    }

    public void saveChapter() => saveChapterAction?.Invoke(mode);

    private void onUnlock(UnlockSystemData unlocked)
    {
        if (dataRoot is TrialDataRoot trial)
            educationData.setTrialNew(trial);
    }
}
