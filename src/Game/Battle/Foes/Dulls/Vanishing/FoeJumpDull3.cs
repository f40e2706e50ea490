namespace Game.Battle;

/// <summary>Jumps away after an attack, unless it was knocked down, and lands on the side of the hero that it left from.</summary>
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
