/*
 * Counts the seconds of a run and stops the battle once they exceed the configured limit. Starting
 * resets the count and sets the phase to Prepare, the first foe that is ready moves it to Stay,
 * and the update then adds time until the phase becomes Over. With a limit of 0 the start sets no
 * phase, and the update returns at once.
 */
namespace Game.Battle;

/// <summary>The clock of a whole trial. It starts when the first foe stands on the field, and goes on from stage to stage.</summary>
public partial class TrialStageObject
{
    /// <summary>Seconds that have passed.</summary>
    public float curChapterDelay { get; protected set; }

    /// <summary>Seconds; 0 for no limit.</summary>
    public float chapterTimeLimit { get; protected set; }

    /// <summary>
    /// While this is false the seconds stand still, but the label is still refreshed.
    /// </summary>
    public virtual bool canUpdateChapterTime => battleObject.pauseTimingCount == 0 && battleObject.isProgress;

    public BattleChapterTimeStatus chapterTimeStatus
    {
        get => ChapterTimePhase.Current;
        set => ChapterTimePhase.Current = value;
    }

    private Phases<BattleChapterTimeStatus> ChapterTimePhase => field ??= new(EnterChapterTimePhase);

    public virtual void startChapterTimeLimit()
    {
        curChapterDelay = 0;
        chapterTimeLimit = trialData.config.timeLimit;
        // Subscribed even without a limit; the handler then finds no Prepare phase and does
        // nothing. stopChapterTimeLimit removes it.
        battleObject.foePrepareOverEvent += StartChapterClock;
        if (chapterTimeLimit > 0)
            chapterTimeStatus = BattleChapterTimeStatus.Prepare;
    }

    public virtual void stopChapterTimeLimit()
    {
        battleObject.foePrepareOverEvent -= StartChapterClock;
        chapterTimeStatus = BattleChapterTimeStatus.None;
    }

    public virtual void updateChapterTimeUI() { }

    public virtual void updateChapterTimeLimit(float dt)
    {
        if (chapterTimeLimit == 0 || chapterTimeStatus != BattleChapterTimeStatus.Stay)
            return;

        if (canUpdateChapterTime)
            curChapterDelay += dt;
        updateChapterTimeUI();
        // Exactly reaching the limit isn't enough: with 60, the run goes on at 60.0 and ends at
        // the first update beyond.
        if (curChapterDelay > chapterTimeLimit)
            chapterTimeStatus = BattleChapterTimeStatus.Over;
    }

    private void StartChapterClock(Foe foe)
    {
        // The event can come again for later foes; only the first finds Prepare, so a running or
        // finished clock isn't started anew.
        if (chapterTimeStatus == BattleChapterTimeStatus.Prepare)
            chapterTimeStatus = BattleChapterTimeStatus.Stay;
    }

    private void EnterChapterTimePhase(BattleChapterTimeStatus phase)
    {
        if (phase == BattleChapterTimeStatus.Prepare)
            updateChapterTimeUI();
        else if (phase == BattleChapterTimeStatus.Over)
            stopBattle();
    }
}
