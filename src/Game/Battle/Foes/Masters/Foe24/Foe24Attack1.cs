namespace Game.Battle;

/// <summary>The kite flyer swoops from beside the hero several times, each time with a wind-up and a mark of its own.</summary>
public class Foe24Attack1 : Foe24Attack6
{
    protected override bool WindsUpAgain => true;
}
