namespace Game.Battle;

/// <summary>An attack that only tells the foe to split, or its parts to come together.</summary>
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
