namespace Game.Battle;

/// <summary>
/// Before its attack, the foe rolls to one side of its target: the one that its partner leaves free, or the one with more room.
/// </summary>
public class FoeRollMove2 : FoeRollMove
{
    /// <summary>A foe that is this near to its target needn't roll.</summary>
    private static readonly Vector2 Reach = new(4, 0.5f);

    /// <summary>The foe has to roll faster, because its skeleton moves for only two thirds of the animation.</summary>
    private const float Haste = 1.5f;

    protected override bool PassesTarget => true;

    private Foe? Partner => enemy.movePendUnit as Foe;

    protected override bool NeedsRoll()
    {
        if (attackTarget is not { xy: var aim })
            return false;

        var gap = Vector2.Abs(enemy.xy - aim);
        return gap.X >= Reach.X || gap.Y >= Reach.Y || Partner is { } partner && partner.xy.X > aim.X == enemy.xy.X > aim.X;
    }

    protected override Vector2 RollInVelocity(float seconds)
    {
        var aim = attackTarget!.footCenter;
        var right = Partner is { } partner ? partner.footCenter.X <= aim.X : battleObject.edge.moveRect.Center.X > aim.X;
        var targetPos = aim + new Vector2(right ? moveConfig.deltaRange : -moveConfig.deltaRange, 0);
        return seconds > 0 ? (targetPos - enemy.footCenter) / seconds * Haste : Vector2.Zero;
    }
}
