/*
 * Reports progress in the main game to an art's counter. Resets pay for each accepted report,
 * straight into the reset's reward; the other classes pay for each completed step. Breakthroughs,
 * training and stages hand over no reward, so their arts need a payment in a window. Bosses are
 * paid in a window or into a trial's reward, depending on the chapter's mode.
 */
namespace Game.Meta;

// Inner arts that react to the main game: stages, bosses, training, resets and breakthroughs.

public abstract class MindSkillByTaskResetWithResource(MindPay pay) : MindSkillByTaskWithResource(pay)
{
    protected override void Listen() => Scope.Listen(mainData, it => it.setLastResetRewardAction += addResourceWithStatTask);
}

/// <summary>Counts the stages that breakthroughs skip.</summary>
public abstract class MindSkillByTaskBTCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已速通{0}关，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.breakthroughStopEvent += stages =>
    {
        // Keeps out a report of 0. statTask splits the amount for a counter that begins again:
        // with a step of 10, 4 already counted and 13 stages, it reports 6, which pays, then 7.
        if (stages > 0)
            statTask(stages);
    });
}

/// <summary>Counts training levels.</summary>
public abstract class MindSkillByTaskXLCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已修炼{0}级，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(mainData, it => it.upgradeTrainingEvent += _ => statTask());
}

/// <summary>Counts main stages that the player has won.</summary>
public abstract class MindSkillByStages(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    public override string rewardDesc(double cnt) => DescribeStep("已推进{0}关，{1}额外奖励：");

    protected override void Listen() => Scope.Listen(battleObject, it => it.waveOverEvent += () =>
    {
        // Without chapter data the comparison is false, so nothing is counted.
        if (battleObject.chapterData?.chapterMode == ChapterMode.Normal)
            statTask();
    });
}

/// <summary>Counts defeated bosses. Those of a trial are counted together at its end, into its reward.</summary>
public abstract class MindSkillByTaskKillFoeCompleteWithResource(MindPay pay) : MindSkillByTaskCompleteWithResource(pay)
{
    private int _foeCount;
    private bool _popup;

    /// <summary>
    /// Replaces the mode in the art's MindPay, which has no effect in this class.
    /// </summary>
    protected override MindSkillByTaskWithResourceType resourceFuncType => _popup ? MindSkillByTaskWithResourceType.Window : MindSkillByTaskWithResourceType.Count;

    public override string rewardDesc(double cnt) => DescribeStep("已击败{0}个boss，{1}额外奖励：");

    protected override void Listen()
    {
        Scope.Listen(battleObject, it => it.enemyDeadEvent += onEnemyDead);
        Scope.Listen(mainData, it =>
        {
            it.updateTrialFinalRewardEvent += updateTrialFinalReward;
            it.checkTrialAdditionSourceEvent += (_, sources) => ListAsSource(sources);
        });
    }

    private void onEnemyDead(Foe foe, LeaveBattleType leaveBattleType)
    {
        if (leaveBattleType != LeaveBattleType.Death || !foe.isBoss)
            return;

        // Must be set before statTask, since a completed step pays inside that call and reads it.
        _popup = battleObject.chapterData?.chapterMode == ChapterMode.Normal;
        if (_popup)
            statTask();
        else
            _foeCount++;
    }

    private void updateTrialFinalReward(TrialData trial, SimpleRewardListConfig reward)
    {
        // CountInto lends the reward to completeTask, so the payment for each step that these
        // bosses complete lands in it.
        if (_foeCount > 0)
            CountInto(reward, _foeCount);
        _foeCount = 0;
    }
}
