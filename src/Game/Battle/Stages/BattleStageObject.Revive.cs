namespace Game.Battle;

/// <summary>Whether the hero may live again, and what that costs.</summary>
public partial class BattleStageObject
{
    private const float ReviveCooldown = 180;

    private float cooldownLeft;

    /// <summary>An offer was made a short while ago.</summary>
    public bool isCooldown => cooldownLeft > 0;

    /// <summary>So often he did in this run.</summary>
    public int currentReviveCount { get; protected set; }

    /// <summary>So often he may, in trials.</summary>
    public int reviveCount { get; protected set; }

    public virtual bool canRevive =>
        mainData.reviveUnlockSystemData is { isUnlock: true } && mainData.reviveData.remainNormalReviveCount > 0 && !isCooldown;

    /// <summary>May get more time.</summary>
    public virtual bool canTimeOutRevive =>
        mainData.reviveUnlockSystemData is { isUnlock: true } && mainData.reviveData.remainLimitReviveCount > 0 && !isCooldown;

    /// <summary>One of <see cref="ReviveType"/>.</summary>
    public virtual int reviveType => ReviveType.Normal;

    public virtual double normalReviveGemCost =>
        mainData.reviveData.getReviveCostReviveCount(mainData.reviveData.curNormalReviveCount, ReviveType.Normal);

    public virtual double limitReviveGemCost =>
        mainData.reviveData.getReviveCostReviveCount(mainData.reviveData.curLimitReviveCount, ReviveType.Limit);

    public void revive()
    {
        if (reviveType is ReviveType.Ads or ReviveType.Gem)
            currentReviveCount++;
    }

    public void EnterReviveCooldown() => cooldownLeft = ReviveCooldown;

    public virtual void startRevive() { }

    /// <param name="dt">Whatever the speed of the battle.</param>
    public virtual void updateRevive(float dt) => cooldownLeft = Math.Max(0, cooldownLeft - dt);

    public virtual void stopRevive() { }
}
