namespace Game.Battle;

/// <summary>Each foe of a group backs away to a side of its own.</summary>
public class FoeFistDull : FoeStickDull
{
    public override Vector2 getAwayTargetPos() => config is { angle: { Count: > 0 } angles } && attackTarget is { } target
        ? target.footCenter + range * FloatConvert.toV2(FloatConvert.toRadian(angles[enemyData.foeIndex % angles.Count]))
        : base.getAwayTargetPos();
}
