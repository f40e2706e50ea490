namespace Game.Battle;

/// <summary>
/// A pause that begins with a jump away, unless the foe has just been launched into the air. It lands on the side of the hero
/// from which it jumped.
/// </summary>
public class FoeJumpDull3 : FoeBaseJumpDull
{
    private int _direction;

    public override void enterPrepareAction(State? previousState)
    {
        _direction = FoeLandings.SideOf(enemy, battleObject.hero);
        base.enterPrepareAction(previousState);
    }

    public override Vector2 getAwayPos() =>
        new Vector2(battleObject.hero.footCenter.X + range * _direction, FoeLandings.MiddleY(enemy)) + FoeLandings.AnyOf(Jump!.pos);

    protected override bool JumpsAfter(State? previous) => previous?.sourceStateType != HitFly;
}
