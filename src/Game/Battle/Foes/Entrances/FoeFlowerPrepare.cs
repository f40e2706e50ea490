namespace Game.Battle;

/// <summary>The usual entrance, in a shower of petals.</summary>
public class FoeFlowerPrepare : FoePrepare
{
    public override void DidEnter(State? previous)
    {
        base.DidEnter(previous);
        if (previous == null)
            enemy.triggerFlowerSkill();
    }
}
