namespace Game.Battle;

/// <summary>The foe stands still for as long as its animation takes.</summary>
public sealed class FoeHold : FoeBaseHeld
{
    public override string sourceStateType => Hold;

    protected override float WholeTime => 0;

    protected override float PlayFirst() => enemy.playHoldAnime();
}
