namespace Game.Battle;

/// <summary>She calls for company, and they take the hero between them.</summary>
public sealed class Foe90Attack4 : FoeBaseAttack
{
    internal const string Left = "left";

    /// <summary>The left one keeps so low on the field, the right one so high.</summary>
    private const float Height = 2;

    private FoeSummonObject? _summonObject;

    public override bool needAttackObject => true;

    public override bool IsHarmful => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        TakeSide(enemy, left: enemy.footCenter.X < Shots.TargetFoot.X);
        Perform(Call());
    }

    public override void WillExit(State? next, bool disposed)
    {
        _summonObject?.createUnitAction -= SummonObject_CreateUnitAction;
        _summonObject = null;
        base.WillExit(next, disposed);
    }

    public override void eventAtkTrigger() => triggerSummon();

    public void triggerSummon()
    {
        if (config.summon == null)
            return;

        _summonObject = enemy.addSummonObject(config.summon, attackTarget);
        _summonObject.createUnitAction += SummonObject_CreateUnitAction;
    }

    /// <summary>Whenever the foe backs away from now on, it does so on that side of the hero.</summary>
    internal static void TakeSide(Foe foe, bool left) =>
        (foe.relativeLocation, foe.forceTargetY) = left ? (Left, -Height) : ("right", Height);

    private void SummonObject_CreateUnitAction(FoeSummonUnitConfig entry, Foe partner) => TakeSide(partner, enemy.relativeLocation != Left);

    private IEnumerable<AttackStep> Call()
    {
        yield return enemy.playAttackAnime(config);
        stateOver();
    }
}
