namespace Game.Battle;

/// <summary>In place of a blow the foe falls apart, or comes together again.</summary>
public class FoeSplitAttack : FoeBaseAttack
{
    public override bool IsHarmful => false;

    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        enemy.triggerAttackSequenceNeedSplit();
        stateOver();
    }
}
