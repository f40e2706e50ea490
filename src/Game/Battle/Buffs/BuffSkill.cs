namespace Game.Battle;

/// <summary>What a buff does in battle. Its row names the class, or it is "BuffSkill" + the buff's id.</summary>
public abstract class BuffSkill : GrowthSkill
{
    public BuffIns buffIns { get; private set; } = null!;

    public BuffData buffData => buffIns.data;

    protected BuffConfig Config => buffIns.config;

    protected override int SourceId => Config.id;

    protected override bool HoldsExtraRates => false;

    public override void reloadParam(Dictionary<string, object?>? parameters) => buffIns = (BuffIns)parameters!["ins"]!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Listen(battleObject.stageObj, it => it.startTimeLimitWaveEvent += startTimeLimitWaveEvent);
        Begin();
    }

    public virtual void startTimeLimitWaveEvent(BattleStageObject stage) { }

    /// <summary>Its own start: what it listens to through the scope, and what it shows.</summary>
    protected virtual void Begin() { }

    protected static bool IsNormalHit(UnitHurtParameters ps) => ps is { normal: true, normalSource: true };

    /// <summary>The hero neither dodged it nor was safe from it.</summary>
    protected static bool HasLanded(UnitHurtParameters ps) => !ps.isDodging && ps.realChange != 0;

    protected bool Happens(double chance) => getCCRandom01() <= chance;
}
