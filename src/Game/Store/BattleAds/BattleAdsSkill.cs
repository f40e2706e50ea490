namespace Game.Store;

/// <summary>Counts a battle bonus down in real seconds, whatever the speed of the battle.</summary>
public abstract class BattleAdsSkill : HeroBaseSkill
{
    private const float SyncDelay = 1, saveDelay = 10;

    private float curSyncDelay, curSaveDelay;

    protected BattleAdsData battleAdsData { get; private set; } = null!;

    /// <summary>The bonus's own time is updated once a second.</summary>
    private float remainTime { get; set; }

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        battleAdsData = (BattleAdsData)parameters!["data"]!;
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(battleAdsData, it =>
        {
            it.upgradeEvent += onUpgrade;
            it.activeEvent += onActive;
            it.addTimeEvent += onActive;
            it.inactiveEvent += onInactive;
        });
        if (battleAdsData.isActive)
            onActive(battleAdsData);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (!battleAdsData.isActive || battleAdsData.IsSpecial)
            return;

        var seconds = Time.Scale == 0 ? dt : dt / Time.Scale;
        remainTime -= seconds;
        curSyncDelay += seconds;
        curSaveDelay += seconds;
        if (remainTime <= 0)
        {
            mainData.inactivateBattleAds(battleAdsData);
        }
        else if (curSyncDelay >= SyncDelay)
        {
            var needSave = curSaveDelay >= saveDelay;
            (curSyncDelay, curSaveDelay) = (0, needSave ? 0 : curSaveDelay);
            mainData.updateActiveBattleRemainTime(battleAdsData, remainTime, needSave);
        }
    }

    /// <summary>Called when it has begun, or gained time.</summary>
    protected virtual void onActive(BattleAdsData data) => remainTime = data.remainTime;

    protected virtual void onInactive(BattleAdsData data) { }

    protected virtual void onUpgrade(BattleAdsData data) { }
}

/// <summary>Raises one of the hero's properties while the bonus is running.</summary>
public abstract class BattleAdsPropertySkill : BattleAdsSkill
{
    protected override void onActive(BattleAdsData data)
    {
        base.onActive(data);
        ApplyRate();
    }

    protected override void onInactive(BattleAdsData data) => ApplyRate();

    protected override void onUpgrade(BattleAdsData data) => ApplyRate();

    private void ApplyRate() => hero.setPropertyValue(
        battleAdsData.config.propertyType!, $"battleAds{battleAdsData.id}", battleAdsData.isActive ? battleAdsData.rate : 0);
}

public sealed class BattleAdsSkill1 : BattleAdsPropertySkill;

public sealed class BattleAdsSkill2 : BattleAdsPropertySkill;

public sealed class BattleAdsSkill3 : BattleAdsPropertySkill;

public sealed class BattleAdsSkill4 : BattleAdsPropertySkill;

public sealed class BattleAdsSkill5 : BattleAdsPropertySkill;

/// <summary>Doubles the battle's speed during the automatic attack. With the permanent prop, its switch decides instead of the time.</summary>
public sealed class BattleAdsSkill6 : BattleAdsSkill
{
    private const float CheckDelay = 0.1f;

    private float currentDelay;

    public override void update(float dt)
    {
        base.update(dt);
        currentDelay += dt;
        if (currentDelay < CheckDelay)
            return;

        currentDelay = 0;
        Decide();
    }

    // Done at once: if the hero ended before the next check, the battle would stay fast for good.
    protected override void onInactive(BattleAdsData data) => Decide();

    private void Decide() => battleObject.speedUp = battleObject.autoAttacking
        && (mainData.getPropData(PropType.ForeverSpeedUp) is { useCount: > 0 } prop ? prop.active : battleAdsData.isActive);
}
