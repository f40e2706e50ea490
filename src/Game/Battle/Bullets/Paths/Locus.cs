namespace Game.Battle;

/// <summary>
/// A path: it moves its unit, and tells the unit when it has arrived. Start it with
/// <c>triggerSkillInterval("LineLocus", Tag.Locus, parameters: new() { ["locus"] = data })</c>. It runs until the unit leaves
/// the field.
/// </summary>
public abstract class Locus : UnitBaseSkill
{
    public LocusData? data { get; private set; }

    /// <summary>The unit's place at the start.</summary>
    public Vector2 beginXY { get; private set; }

    protected LocusData Way => data ?? throw new InvalidOperationException($"{name} has no way to go");

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        data = parameters?.GetValueOrDefault("locus") as LocusData;
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        beginXY = unit.xy;
    }

    public override void stop(bool dispose)
    {
        unit.removeLinearVelocity();
        base.stop(dispose);
    }

    /// <summary>The sense of rotation: 1, or by chance -1 if the path's data allows that.</summary>
    protected int DrawSense() => Way.randomDirection && IntConvert.toCCRandomIndex(2) == 1 ? -1 : 1;

    protected static float DirectionOf(Vector2 way) => MathF.Atan2(way.Y, way.X);
}
