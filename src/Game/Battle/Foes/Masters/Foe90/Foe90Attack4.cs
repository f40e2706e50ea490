namespace Game.Battle;

/// <summary>The lady of the mud summons a partner, and the two fight on different sides of the hero.</summary>
public sealed class Foe90Attack4 : FoeBaseAttack
{
    internal const string Left = "left";

    /// <summary>How far below the field's middle the left one keeps, and how far above it the right one.</summary>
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

    /// <summary>From now on, the foe backs away only to that side of the hero.</summary>
    internal static void TakeSide(Foe foe, bool left) =>
        (foe.relativeLocation, foe.forceTargetY) = left ? (Left, -Height) : ("right", Height);

    private void SummonObject_CreateUnitAction(FoeSummonUnitConfig entry, Foe partner)
    {
        TakeSide(partner, enemy.relativeLocation != Left);
        partner.avatarOffset = partner.ins.preparePos - enemy.footCenter;
    }

    private IEnumerable<AttackStep> Call()
    {
        yield return enemy.playAttackAnime(config);
        stateOver();
    }
}
