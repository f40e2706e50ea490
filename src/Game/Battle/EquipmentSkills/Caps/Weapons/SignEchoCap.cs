namespace Game.Battle;

/// <summary>Counts the signs that a foe gets during one hit of a sword, and adds more when the hit is over.</summary>
public abstract class SignEchoCap : EquipmentCap
{
    private readonly Scope listening = new();
    private Foe? _signFoe;
    private int _signCount;

    public virtual float signRate => cap.actualRate;

    public virtual float probability => cap.config.probability;

    /// <summary>Whether to count the signs after the hero's bonuses instead of the number before them.</summary>
    protected virtual bool CountsFinalSigns => false;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        Scope.Defer(Unmark);
    }

    public override void hurtStopEvent(UnitHurtParameters ps)
    {
        var (foe, counted) = (_signFoe, _signCount);
        Unmark();
        if (foe != null && counted > 0)
            hero.addSignToUnit(foe, Echo(counted), SignSource.ByHurtStop);
    }

    protected abstract bool Marks(UnitHurtParameters ps);

    protected virtual int Echo(int counted) => SignCountObject.RoundUp(signRate * counted);

    /// <summary>Draws the chance for every hit, even for one that is no strike.</summary>
    protected bool IsLuckyStrike(UnitHurtParameters ps) => FloatConvert.toCCRandom01(1) < probability && ps.IsNormalAttack;

    protected void TryToMark(UnitHurtParameters ps)
    {
        Unmark();
        if (!ps.LandsOnFoe || ps.targetUnit is not Foe foe || !hero.hasSword || !Marks(ps))
            return;

        _signFoe = foe;
        listening.Listen(foe, it => it.addSignAction += addSignAction);
    }

    private void addSignAction(HealthUnit u, int baseCnt, int cnt, SignSource source)
    {
        if (source != SignSource.ByHurtStop)
            _signCount += CountsFinalSigns ? cnt : baseCnt;
    }

    private void Unmark()
    {
        listening.Clear();
        (_signFoe, _signCount) = (null, 0);
    }
}
