namespace Game.Store;

/// <summary>A perk of the player's VIP level. It exists as long as the hero, and stays the same object when the level changes.</summary>
public abstract class VipSkill : HeroBaseSkill
{
    public VipSkillConfig skillConfig { get; private set; } = null!;

    public override void reloadParam(Dictionary<string, object?>? parameters) => skillConfig = (VipSkillConfig)parameters!["config"]!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Apply();
    }

    public override void resetElapsed(Dictionary<string, object?>? parameters)
    {
        base.resetElapsed(parameters);
        if (unit != null) // else it still waits for its start
            Apply();
    }

    /// <summary>Applies the value: at the start, and again at each change of the level.</summary>
    protected virtual void Apply() { }
}

public sealed class VipNoAdsSkill : VipSkill
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        var ads = AdsManager.Instance;
        ads.adsFreeCount++;
        Scope.Defer(() => ads.adsFreeCount--);
    }
}
