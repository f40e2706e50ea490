namespace Game.Battle;

/// <summary>A strike during which the foe doesn't turn to its target.</summary>
public class FoeBombAttack : FoeAttack
{
    protected override bool KeepsFacing => false;
}
