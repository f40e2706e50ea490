namespace Game.Meta;

/// <summary>The main chapter or a trial: its progress, the condition that unlocks it, and the module that saves it.</summary>
public sealed class SimpleChapterObject(EducationData educationData, ISimpleChapterDataRoot dataRoot, string mode, ChapterType type)
{
    /// <summary>Raised with <see cref="mode"/> when the progress is to be saved.</summary>
    public event Action<string>? saveChapterAction;

    public EducationData educationData { get; } = educationData;

    public ISimpleChapterDataRoot dataRoot { get; } = dataRoot;

    /// <summary>The module in which it is saved.</summary>
    public string mode { get; } = mode;

    public ChapterType type { get; } = type;

    /// <summary>Null if it is unlocked from the start.</summary>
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
