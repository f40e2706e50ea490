namespace Game.Battle;

/// <summary>An attack for which the foe vanishes. However the attack ends, the foe is visible again then.</summary>
public abstract class FoeBaseBlinkAttack : FoeBombAttack
{
    protected override int CountedBlinks => 1;

    protected override bool IsShownBy(string moment) => moment == "event.show.trigger";
}
