namespace Game.Battle;

/// <summary>What foes drop: each foe has a share of the stage's rewards.</summary>
public partial class BattleStageObject
{
    /// <summary>How far above a foe's middle the collected things appear.</summary>
    private const float Above = 50;

    private const int Pieces = 3;

    /// <summary>The part of <see cref="rewardHonor"/> that a special task adds.</summary>
    private double honorShareOfSpecTask;

    /// <summary>The share of the stage's rewards that one foe has.</summary>
    public float StageResourceRewardRate { get; protected set; }

    public double rewardGold { get; protected set; }

    public double rewardHonor { get; protected set; }

    public double rewardBattleGold { get; protected set; }

    public virtual double singleEnemyGold => rewardGold * StageResourceRewardRate;

    public virtual double singleEnemyHonor => rewardHonor * StageResourceRewardRate;

    public virtual double singleEnemyBattleGold => rewardBattleGold * StageResourceRewardRate;

    public virtual void updateStageResourceRate()
    {
        rewardGold = mainData.getGoldRewardByStage(currentStage);
        rewardHonor = mainData.getHonorRewardByStage(currentStage);
        rewardBattleGold = 0;
        honorShareOfSpecTask = rewardHonor > 0 ? mainData.getHonorRewardByStageWithSpecTask(currentStage) / rewardHonor : 0;
        ShareAmongFoes();
    }

    /// <param name="needAni">Shows how the gold flies to its counter.</param>
    public virtual void collectGold(Foe foe, double gold, LeaveBattleType leaveBattleType, bool needAni)
    {
        var coin = mainData.getChapterGetCoin(gold);
        if (coin <= float.Epsilon)
            return;

        mainData.addResource(Resource.Gold, coin);
        if (needAni)
        {
            Fly(foe, mainNode.runBattleGoldCollectAnimation);
            battleObject.PlayInSight("GoldDrop");
        }

        var extra = mainData.specTaskGetCoinRate;
        if (extra > 0)
            mainData.statSpecTask(new TaskParameters(extra * gold) { resourceType = Resource.Gold });
    }

    public virtual void collectBattleGold(Foe foe, double battleGold, LeaveBattleType leaveBattleType, bool needAni)
    {
        if (battleGold <= float.Epsilon || foe.ins is { isSummon: true } or { isGroupCtrl: true })
            return;

        mainData.addResource(Resource.BattleGold, battleGold);
        if (needAni)
            Fly(foe, mainNode.runBattleBattleGoldCollectAnimation);
    }

    public virtual void collectHonor(Foe foe, double honor, LeaveBattleType leaveBattleType, bool needAni)
    {
        var before = mainData.curCollectedHonor;
        var added = mainData.addStageHonor(mainData.getChapterGetHonor(honor));
        if (added * honorShareOfSpecTask > 0) // the day's limit may have left nothing
            mainData.statSpecTask(new TaskParameters(added * honorShareOfSpecTask) { resourceType = Resource.Honor });

        // Foes give fractions of honor, so this is only shown when another whole point is reached.
        if (needAni && (added >= 1 || Math.Floor(mainData.curCollectedHonor) > Math.Floor(before)))
            Fly(foe, mainNode.runBattleHonorCollectAnimation);
    }

    public virtual void collectPvpScore(Foe foe, double score, LeaveBattleType leaveBattleType, bool needAni) { }

    protected void ShareAmongFoes() => StageResourceRewardRate = totalFoeCount == 0 ? 0.01f : 1f / totalFoeCount;

    protected void Fly(Foe foe, Action<Vector2, bool, UIObject?, int> animation, bool alsoUnseen = false)
    {
        if ((mainNode.inBattleScene || alsoUnseen) && foe.foeNode is { sa: not null } node)
            animation(node.getBody1Pos(mainNode) - new Vector2(0, Above), foe.isBoss, null, Pieces);
    }
}
