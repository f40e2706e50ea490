namespace Game.Battle;

/// <summary>A buff's effect in battle. The buff's row names the class; otherwise it is "BuffSkill" + the buff's id.</summary>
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

    /// <summary>Called at the start. Subclasses add their listeners through the scope, and their effects.</summary>
    protected virtual void Begin() { }

    protected static bool IsNormalHit(UnitHurtParameters ps) => ps is { normal: true, normalSource: true };

    /// <summary>Whether a hit did damage to the hero: he neither dodged it nor was immune.</summary>
    protected static bool HasLanded(UnitHurtParameters ps) => !ps.isDodging && ps.realChange != 0;

    protected bool Happens(double chance) => getCCRandom01() <= chance;
}
