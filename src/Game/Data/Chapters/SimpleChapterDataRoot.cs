/*
 * Manages a mode's chapters as a chain in the order of dataList. updateValue links the neighbours,
 * then FindPlace derives maxPassChapter and currentChapter from the statuses, as neither is saved.
 * passChapter records a battle's result and moves both forward, while reset rewrites all statuses
 * and derives both again.
 */
namespace Game.Data;

/// <summary>The player's progress in the chapters of one mode.</summary>
public partial class SimpleChapterDataRoot<A, B, C> : SimpleDataRoot<A, B, C>, ISimpleChapterDataRoot
    where A : SimpleChapterConfig, new()
    where B : SimpleChapterData<A, B>, new()
    where C : SimpleChapterConfigRoot<A>
{
    public event Action<int>? unlockChapterAction;

    public event Action<int>? passChapterAction;

    public event Action<ISimpleChapterData>? addChapterBattleCountAction;

    public int maxPassChapter { get; protected set; }

    public int currentChapter { get; protected set; }

    public List<ISimpleChapterData> chapterDatas { get; private set; } = null!;

    [Saved] public bool needAutoAttack { get; protected set; }

    public ISimpleChapterData? currentChapterData => getChapterData(currentChapter);

    public ISimpleChapterData? getChapterData(int index) => getData(index);

    public override void initialize()
    {
        base.initialize();
        chapterDatas = [];
    }

    public virtual void passChapter(ISimpleChapterData chapterData, int index, bool pass)
    {
        if (!pass)
        {
            chapterData.addFailCount();
        }
        else if (chapterData.pass())
        {
            // Reached only when pass() changed the status, so repeating a passed chapter unlocks
            // nothing and raises no pass event. The last chapter has no next.
            if (chapterData.next is { } next)
            {
                next.unlock();
                // Max keeps the place from moving back when an earlier chapter is passed later.
                currentChapter = Math.Max(currentChapter, next.id);
                unlockChapterAction?.Invoke(next.id);
            }

            maxPassChapter = Math.Max(maxPassChapter, chapterData.id);
            Log.Info("maxPass ChapterSet to:" + maxPassChapter);
            // Listeners get the highest passed id, which may differ from the chapter just passed.
            passChapterAction?.Invoke(maxPassChapter);
        }

        // Runs after a loss or a repeated win too, and after the status change, so listeners see
        // the final status.
        chapterData.updateParams(index, reset: true);
        addChapterBattleCountAction?.Invoke(chapterData);
    }

    public virtual void checkUnlockLastChapter()
    {
        foreach (var chapter in dataList)
        {
            if (chapter.passStatus)
                chapter.next?.unlock();
        }
    }

    public virtual void unlockAllChapter()
    {
        // Opens successors only, so the first chapter keeps its status; unlock() leaves chapters
        // that aren't locked as they are.
        foreach (var chapter in dataList)
            chapter.next?.unlock();
    }

    public virtual void setChapterMode(ChapterMode chapterMode)
    {
        foreach (var chapter in dataList)
            chapter.chapterMode = chapterMode;
    }

    public virtual void setNeedAutoAttack(bool value) => needAutoAttack = value;

    public virtual void claimFirstReward(int chapter) => getData(chapter)?.claimFirstReward();

    public virtual void reset(int chapter, bool passed)
    {
        foreach (var data in dataList)
            data.reset(chapter, passed);
        FindPlace();
    }

    protected override void updateValue()
    {
        base.updateValue();
        // Starts at 1 because each step links a chapter with the one before it; the first keeps no
        // prev and the last no next from here.
        for (var i = 1; i < dataList.Count; i++)
        {
            dataList[i - 1].next = dataList[i];
            dataList[i].prev = dataList[i - 1];
        }

        FindPlace();
        chapterDatas.Clear();
        chapterDatas.AddRange(dataList);
    }

    private void FindPlace()
    {
        // The last match in list order counts, and 0 means that nothing is passed.
        maxPassChapter = dataList.LastOrDefault(static chapter => chapter.passStatus)?.id ?? 0;
        // With 1 to 3 passed and 4 open this gives 4; with all of 5 chapters passed, none is open
        // and it falls back to 5.
        currentChapter = dataList.LastOrDefault(static chapter => chapter.unlockStatus)?.id ?? maxPassChapter;
    }
}
