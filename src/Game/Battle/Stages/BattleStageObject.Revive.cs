namespace Game.Battle;

/// <summary>Whether the hero may be revived, and what that costs.</summary>
public partial class BattleStageObject
{
    private const float ReviveCooldown = 180;

    private float cooldownLeft;

    /// <summary>The player was offered a revival a short while ago.</summary>
    public bool isCooldown => cooldownLeft > 0;

    /// <summary>How often the hero was revived in this run.</summary>
    public int currentReviveCount { get; protected set; }

    /// <summary>The hero was revived or got more time in the current stage.</summary>
    public bool hasSecondChance { get; private set; }

    /// <summary>How often the hero may be revived, in trials.</summary>
    public int reviveCount { get; protected set; }

    public virtual bool canRevive =>
        mainData.reviveUnlockSystemData is { isUnlock: true } && mainData.reviveData.remainNormalReviveCount > 0 && !isCooldown;

    /// <summary>The player may get more time when the time limit is over.</summary>
    public virtual bool canTimeOutRevive =>
        mainData.reviveUnlockSystemData is { isUnlock: true } && mainData.reviveData.remainLimitReviveCount > 0 && !isCooldown;

    public virtual ReviveType reviveType => ReviveType.Normal;

    public virtual double normalReviveGemCost =>
        mainData.reviveData.getReviveCostReviveCount(mainData.reviveData.curNormalReviveCount, ReviveType.Normal);

    public virtual double limitReviveGemCost =>
        mainData.reviveData.getReviveCostReviveCount(mainData.reviveData.curLimitReviveCount, ReviveType.Limit);

    /// <summary>The hero stands again. On the road he has at least as much time left as an extension would give him.</summary>
    public void revive()
    {
        hasSecondChance = true;
        if (reviveType is ReviveType.Ads or ReviveType.Gem)
            currentReviveCount++;
        else
            currentTimeLimit = Math.Min(currentTimeLimit, Math.Max(0, timeLimit - mainData.reviveAddTime));
    }

    /// <summary>The fight goes on although the time was up.</summary>
    public void addTime()
    {
        hasSecondChance = true;
        currentTimeLimit -= mainData.reviveAddTime;
        timeStatus = BattleStageTimeStatus.Stay;
    }

    public void EnterReviveCooldown() => cooldownLeft = ReviveCooldown;

    public virtual void startRevive() { }

    /// <param name="dt">Real seconds, whatever the speed of the battle.</param>
    public virtual void updateRevive(float dt) => cooldownLeft = Math.Max(0, cooldownLeft - dt);

    public virtual void stopRevive() { }
}
