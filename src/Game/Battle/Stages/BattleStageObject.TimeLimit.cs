/*
 * Counts a stage's seconds up to its limit and starts the defeat when they run out. Assigning
 * timeStatus drives it, because EnterTimePhase runs the action that belongs to the new phase.
 * runStay sets Prepare, StartClock turns that into Stay, and updateTimeLimit then counts until
 * Timeout.
 */
namespace Game.Battle;

/// <summary>Stages against the clock. It starts when the first foe stands on the field.</summary>
public partial class BattleStageObject
{
    public event Action<BattleStageObject>? startTimeLimitWaveEvent;

    /// <summary>Seconds that have passed.</summary>
    public float currentTimeLimit { get; set; }

    public float timeLimit { get; set; }

    public bool isTimeOut => timeStatus == BattleStageTimeStatus.Timeout;

    public BattleStageTimeStatus timeStatus
    {
        get => TimePhase.Current;
        set => TimePhase.Current = value;
    }

    private Phases<BattleStageTimeStatus> TimePhase => field ??= new(EnterTimePhase);

    /// <summary>
    /// While this is false the clock stands still, but the phase remains Stay.
    /// </summary>
    public virtual bool canUpdateTime => curHealth > 0 && HasOpponents && battleObject.pauseTimingCount == 0 && battleObject.isProgress;

    public virtual void updateTimeUI(float dt)
    {
        var left = timeLimit - currentTimeLimit;
        mainNode.battleUINode.bossHealthNode.ShowTime(left, timeLimit);
        if (timeStatus == BattleStageTimeStatus.Stay && battleObject.isProgress)
            mainNode.battleUINode.ShowTimeRunningOut(left);
    }

    public virtual void startTimeLimitWave()
    {
        currentTimeLimit = 0;
        // A limit of 0 would time out on the first update in Stay, as 0 >= 0; runStay therefore
        // asks for Prepare only above 0.
        timeLimit = waveConfig?.timeLimit ?? 0;
        mainNode.battleUINode.bossHealthNode.ShowTime(timeLimit, timeLimit);
        mainNode.battleUINode.bossHealthNode.timePage.SelectedIndex = 1;
        startTimeLimitWaveEvent?.Invoke(this);
    }

    public virtual void stopTimeLimitWave()
    {
        mainNode.battleUINode.timeOutLabel.Visible = false;
        // Over is only passed through: the clock rests at None, which CloseBars takes as nothing
        // to close.
        timeStatus = BattleStageTimeStatus.None;
    }

    public virtual void runTimeoutAction()
    {
        mainNode.battleUINode.timeOutLabel.Visible = false;
        // If more time can still be offered, the foes stay, so that addTime can resume the same
        // fight.
        if (!canTimeOutRevive)
        {
            if (baseStatus == BattleStageObjectStatus.Stay)
                baseStatus = BattleStageObjectStatus.StayOver;
            LetFoesLeave();
        }

        battleObject.PlayInSight("Fails");
        battleObject.triggerBattleFailAnime();
    }

    private void updateTimeLimit(float dt)
    {
        if (timeStatus != BattleStageTimeStatus.Stay)
            return;

        if (canUpdateTime)
            currentTimeLimit += dt;
        updateTimeUI(dt);
        // With a limit of 30, 29.99 plus 0.02 gives 30.01 and ends the counting.
        if (currentTimeLimit >= timeLimit)
            timeStatus = BattleStageTimeStatus.Timeout;
    }

    private void StartClock(Foe foe)
    {
        // Later foes find Stay or Timeout here and change nothing.
        if (timeStatus == BattleStageTimeStatus.Prepare)
            timeStatus = BattleStageTimeStatus.Stay;
    }

    private void EnterTimePhase(BattleStageTimeStatus phase)
    {
        switch (phase)
        {
            case BattleStageTimeStatus.Prepare:
                startTimeLimitWave();
                break;
            case BattleStageTimeStatus.Timeout:
                runTimeoutAction();
                break;
            case BattleStageTimeStatus.Over:
                stopTimeLimitWave();
                break;
        }
    }
}
